using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>Lets the player hear a stage. Where there is nothing to hear it with, it says so once and is silent.</summary>
internal sealed unsafe class Loudspeaker : IDisposable
{
    private const int BufferFrames = 65_536; // the music goes on while a frame takes long
    private const int LongestClosing = 1000;
    private const float SearchEvery = 15; // seconds, for a device that is plugged in while one plays
    private const float Full = 1 / 0.6875f; // the library plays every sound softer than it is

    private readonly Dictionary<Clip, Effect> effects = [];
    private readonly Dictionary<Clip, Track> tracks = [];
    private readonly List<Effect> due = [];
    private readonly Lock closing = new();
    private Task<bool>? device;
    private SoundServer? server;
    private float searched;
    private bool isClosed;

    /// <summary>Makes sounds that will be heard sooner or later, one after the other and beside the game.</summary>
    public void Preload(IEnumerable<Clip> expected, Log log)
    {
        device ??= Task.Run(() => Open(log));
        Effect[] wanted = [.. expected.Select(Find)];
        Task.Run(() => Array.TrueForAll(wanted, static effect => effect.Make()));
    }

    public void Play(Stage stage, float seconds)
    {
        foreach (var source in stage.Sources)
        {
            var begun = source.Take();
            if (begun.Length == 0 && source.Clip is null) continue;
            device ??= Task.Run(() => Open(stage.Log));
            foreach (var clip in begun) due.Add(Find(clip));
            if (source.Clip is { } track && !tracks.ContainsKey(track)) tracks[track] = new Track(track);
        }
        if (device is not { IsCompleted: true }) return;
        if (!device.Result)
        {
            due.Clear();
            searched += seconds;
            if (searched < SearchEvery) return;
            searched = 0;
            effects.Clear(); // none of them has a voice
            device = Task.Run(() => Open(stage.Log));
            return;
        }
        server ??= new SoundServer();
        // The old device cannot be closed: it waits for its server for ever. All sounds go on with the new one.
        if (server.HasReturned(seconds)) device = Task.Run(() => Open(stage.Log));
        if (server.IsGone || !device.IsCompleted)
        {
            due.Clear();
            return;
        }
        due.RemoveAll(effect => effect.TryPlay());
        bool isGreat = effects.Values.Any(effect => effect.IsGreat && effect.IsHeard);
        foreach (var (clip, track) in tracks)
        {
            bool isWanted = stage.Sources.Exists(source => source.Clip == clip && source is { IsPlaying: true, IsMuted: false });
            track.Follow(isWanted && !tracks.Values.Any(other => other != track && other.IsHeard), isGreat, seconds); // one ends before the next begins
            if (!track.IsForgotten || stage.Sources.Exists(source => source.Clip == clip)) continue;
            track.Dispose();
            tracks.Remove(clip);
        }
    }

    /// <summary>Silences everything while the game rests.</summary>
    public void Hush()
    {
        if (device is not { IsCompleted: true }) return;
        foreach (var track in tracks.Values) track.Rest();
    }

    public void Dispose()
    {
        if (device?.Wait(LongestClosing) != true || !device.Result) return; // a sound server that hangs never answers
        lock (closing)
        {
            isClosed = true;
            Task.Run(Raylib.CloseAudioDevice).Wait(LongestClosing); // where the sound server has gone it would never end
        }
    }

    private Effect Find(Clip clip) => effects.TryGetValue(clip, out var known) ? known : effects[clip] = new Effect(this, clip);

    private static bool Open(Log log)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        if (OperatingSystem.IsLinux()) SilenceSystem();
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        if (Raylib.IsAudioDeviceReady()) Raylib.SetAudioStreamBufferSizeDefault(BufferFrames);
        else log.Warn("There is no sound device, so the game is silent.");
        return Raylib.IsAudioDeviceReady();
    }

    // Where there is no device, the system's library would tell it in forty lines of its own.
    private static void SilenceSystem()
    {
        var setHandler = (delegate* unmanaged<delegate* unmanaged<void>, int>)Native.Find("libasound.so.2", "snd_lib_error_set_handler");
        if (setHandler is not null) setHandler(&Ignore);
    }

    [UnmanagedCallersOnly]
    private static void Ignore() { }

    private static short[] Render(Clip clip) => Array.ConvertAll(clip.Render(), sample => (short)(sample * short.MaxValue));

    /// <summary>A short sound. It is made while the game goes on, and rings on when it is begun again.</summary>
    private sealed class Effect
    {
        private const int AtOnce = 4;

        private readonly Lazy<Sound[]> takes;
        private bool isAskedFor;
        private int next;

        public Effect(Loudspeaker speaker, Clip clip)
        {
            IsGreat = clip.IsGreat;
            takes = new(() =>
            {
                var samples = Render(clip); // while the device still opens
                if (!speaker.device!.Result) return [];
                lock (speaker.closing) return speaker.isClosed ? [] : Load(samples);
            });
        }

        public bool IsGreat { get; }

        public bool IsHeard => takes.IsValueCreated && Array.Exists(takes.Value, take => Raylib.IsSoundPlaying(take));

        /// <summary>Makes the sound ready. False where there is nothing to hear it with.</summary>
        public bool Make() => takes.Value.Length > 0;

        public bool TryPlay()
        {
            if (takes.IsValueCreated) Raylib.PlaySound(takes.Value[next++ % AtOnce]);
            else if (!isAskedFor) Task.Run(Make);
            isAskedFor = true;
            return takes.IsValueCreated;
        }

        private static Sound[] Load(short[] samples)
        {
            fixed (short* data = samples)
            {
                var first = Raylib.LoadSoundFromWave(new Wave
                {
                    SampleCount = (uint)samples.Length / 2,
                    SampleRate = Clip.Rate,
                    SampleSize = 16,
                    Channels = 2,
                    Data = data,
                });
                Sound[] takes = [first, .. Enumerable.Range(1, AtOnce - 1).Select(_ => Raylib.LoadSoundAlias(first))];
                foreach (var take in takes) Raylib.SetSoundVolume(take, Full);
                return takes;
            }
        }
    }

    /// <summary>A long sound, written while the game goes on. It fades away, and comes back where it was, unless that was long ago.</summary>
    private sealed class Track(Clip clip) : IDisposable
    {
        private const float FadeSeconds = 1.2f, Aside = 0.6f, Kept = 900; // at home a tune comes again sooner

        private readonly Task<(nint Data, int Length)> file = Task.Run(() => Write(clip));
        private Music? music;
        private float volume, rested;

        public bool IsHeard => volume > 0;

        /// <summary>It needs much memory, and another can have that by now.</summary>
        public bool IsForgotten => rested > Kept;

        public void Follow(bool isWanted, bool isAside, float seconds)
        {
            if (!file.IsCompletedSuccessfully) return;
            var playing = music ??= Open();
            float wanted = !isWanted ? 0 : isAside ? Aside : 1, most = seconds / FadeSeconds;
            volume += Math.Clamp(wanted - volume, -most, most);
            rested = IsHeard ? 0 : rested + seconds;
            if (!IsHeard)
            {
                Rest();
                return;
            }
            if (!Raylib.IsMusicStreamPlaying(playing)) Begin(playing);
            Raylib.SetMusicVolume(playing, volume * volume * Full);
            Raylib.UpdateMusicStream(playing);
        }

        public void Rest()
        {
            volume = 0;
            if (music is { } playing && Raylib.IsMusicStreamPlaying(playing)) Raylib.PauseMusicStream(playing);
        }

        public void Dispose()
        {
            if (music is { } playing) Raylib.UnloadMusicStream(playing);
            NativeMemory.Free((void*)file.Result.Data);
        }

        private void Begin(Music playing)
        {
            if (Raylib.GetMusicTimePlayed(playing) > 0) Raylib.ResumeMusicStream(playing);
            else
            {
                volume = 1; // its first notes count
                Raylib.PlayMusicStream(playing);
            }
        }

        private Music Open()
        {
            fixed (byte* type = ".wav\0"u8) return Raylib.LoadMusicStreamFromMemory((sbyte*)type, (byte*)file.Result.Data, file.Result.Length);
        }

        // The stream reads from this memory for as long as it plays.
        private static (nint Data, int Length) Write(Clip clip)
        {
            const int Header = 44, Frame = 2 * sizeof(short);
            var samples = Render(clip);
            int length = samples.Length * sizeof(short);
            var data = NativeMemory.Alloc((nuint)(Header + length));
            var file = new Span<byte>(data, Header + length);
            "RIFF"u8.CopyTo(file);
            BitConverter.TryWriteBytes(file[4..], Header - 8 + length);
            "WAVEfmt "u8.CopyTo(file[8..]);
            MemoryMarshal.AsBytes<int>([16, 1 | 2 << 16, Clip.Rate, Clip.Rate * Frame, Frame | 16 << 16]).CopyTo(file[16..]);
            "data"u8.CopyTo(file[36..]);
            BitConverter.TryWriteBytes(file[40..], length);
            MemoryMarshal.AsBytes(samples.AsSpan()).CopyTo(file[Header..]);
            return ((nint)data, file.Length);
        }
    }
}
