using System.Numerics;

namespace Engine;

/// <summary>The changes over time one can ask of a widget.</summary>
public static class WidgetTweens
{
    extension(Widget widget)
    {
        public Tween FadeTo(float opacity, float seconds, Func<float, float>? ease = null, float delay = 0)
        {
            float start = 0;
            return widget.Change(seconds, ease, delay, () => start = widget.Opacity, t => widget.Opacity = float.Lerp(start, opacity, t));
        }

        public Tween SlideTo(Vector2 offset, float seconds, Func<float, float>? ease = null, float delay = 0)
        {
            Vector2 start = default;
            return widget.Change(seconds, ease, delay, () => start = widget.Offset, t => widget.Offset = Vector2.Lerp(start, offset, t));
        }

        /// <summary>Turns it to the left by as many degrees as it takes, also several times round.</summary>
        public Tween TurnTo(float degrees, float seconds, Func<float, float>? ease = null, float delay = 0)
        {
            float start = 0;
            return widget.Change(seconds, ease, delay, () => start = widget.Angle, t => widget.Angle = float.Lerp(start, degrees, t));
        }
    }

    extension(Graphic graphic)
    {
        public Tween TintTo(Colour tint, float seconds, Func<float, float>? ease = null, float delay = 0)
        {
            Colour start = default;
            return graphic.Change(seconds, ease, delay, () => start = graphic.Tint, t => graphic.Tint = Colour.Lerp(start, tint, Math.Clamp(t, 0, 1)));
        }
    }

    extension(Image image)
    {
        public Tween FillTo(float share, float seconds, Func<float, float>? ease = null, float delay = 0)
        {
            float start = 0;
            return image.Change(seconds, ease, delay, () => start = image.Filled, t => image.Filled = float.Lerp(start, share, t));
        }
    }
}
