using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>Lets the player hear a stage. Where there is nothing to hear it with, it says so once and is silent.</summary>
internal sealed unsafe class Loudspeaker : IDisposable
{
    private const int BufferFrames = 16_384; // the music goes on while a frame takes long

    private readonly Dictionary<Clip, Sound> sounds = [];
    private readonly Dictionary<Clip, Track> tracks = [];
    private bool? isReady;

    public void Play(Stage stage)
    {
        foreach (var source in stage.Sources)
        {
            var begun = source.Take();
            if ((begun.Length == 0 && source.Clip is null) || !(isReady ??= Open(stage.Log))) continue;
            foreach (var clip in begun) Raylib.PlaySound(Find(clip));
            if (source.Clip is { } track && !tracks.ContainsKey(track)) tracks[track] = new Track(track);
        }
        foreach (var (clip, track) in tracks)
            track.Follow(stage.Sources.Exists(source => source.Clip == clip && source is { IsPlaying: true, IsMuted: false }));
    }

    /// <summary>The game rests.</summary>
    public void Hush()
    {
        foreach (var track in tracks.Values) track.Follow(isHeard: false);
    }

    public void Dispose()
    {
        if (isReady == true) Raylib.CloseAudioDevice();
    }

    private static bool Open(Log log)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        if (OperatingSystem.IsLinux()) SilenceSystem();
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        if (Raylib.IsAudioDeviceReady()) Raylib.SetAudioStreamBufferSizeDefault(BufferFrames);
        else log.Warn("There is no sound device: the game is silent.");
        return Raylib.IsAudioDeviceReady();
    }

    // Where there is no device, the system's library would tell it in forty lines of its own.
    private static void SilenceSystem()
    {
        if (NativeLibrary.TryLoad("libasound.so.2", out var library) && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly]
    private static void Ignore() { }

    private Sound Find(Clip clip)
    {
        if (sounds.TryGetValue(clip, out var known)) return known;
        var samples = ToShorts(clip);
        fixed (short* data = samples)
            return sounds[clip] = Raylib.LoadSoundFromWave(new Wave
            {
                SampleCount = (uint)samples.Length,
                SampleRate = Clip.Rate,
                SampleSize = 16,
                Channels = 1,
                Data = data,
            });
    }

    private static short[] ToShorts(Clip clip) => [.. clip.Samples.Select(sample => (short)(sample * short.MaxValue))];

    /// <summary>A long sound, written while the game goes on.</summary>
    private sealed class Track(Clip clip)
    {
        private readonly Task<(nint Data, int Length)> file = Task.Run(() => Write(clip));
        private Music? music;

        public void Follow(bool isHeard)
        {
            if (!file.IsCompletedSuccessfully) return;
            var playing = music ??= Open();
            if (isHeard != Raylib.IsMusicStreamPlaying(playing))
            {
                if (!isHeard) Raylib.PauseMusicStream(playing);
                else if (Raylib.GetMusicTimePlayed(playing) > 0) Raylib.ResumeMusicStream(playing);
                else Raylib.PlayMusicStream(playing);
            }
            if (isHeard) Raylib.UpdateMusicStream(playing);
        }

        private Music Open()
        {
            fixed (byte* type = ".wav\0"u8) return Raylib.LoadMusicStreamFromMemory((sbyte*)type, (byte*)file.Result.Data, file.Result.Length);
        }

        // The stream reads from this memory for as long as it plays, which is until the program ends.
        private static (nint Data, int Length) Write(Clip clip)
        {
            const int Header = 44;
            var samples = ToShorts(clip);
            int length = samples.Length * sizeof(short);
            var data = NativeMemory.Alloc((nuint)(Header + length));
            var file = new Span<byte>(data, Header + length);
            "RIFF"u8.CopyTo(file);
            BitConverter.TryWriteBytes(file[4..], Header - 8 + length);
            "WAVEfmt "u8.CopyTo(file[8..]);
            MemoryMarshal.AsBytes<int>([16, 1 | 1 << 16, Clip.Rate, Clip.Rate * sizeof(short), sizeof(short) | 16 << 16]).CopyTo(file[16..]);
            "data"u8.CopyTo(file[36..]);
            BitConverter.TryWriteBytes(file[40..], length);
            MemoryMarshal.AsBytes(samples.AsSpan()).CopyTo(file[Header..]);
            return ((nint)data, file.Length);
        }
    }
}
