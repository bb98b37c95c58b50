namespace Engine;

/// <summary>
/// One sound in the mixer. The game sets the goal values and the mixer moves
/// towards them, so that no clicks are heard, and game and mixer never wait for each other.
/// </summary>
sealed class Channel
{
    internal const int Free = 0,
        Playing = 1,
        Leaving = 2;

    // Only the game's thread sets these. The mixing thread just reads them.
    public Playback? Owner;
    public float Left,
        Right,
        Echo,
        Openness = 1,
        Pitch = 1;
    public bool Loops,
        IsMusic;
    internal float Score;

    // Set by the game before it hands the channel over to the mixer, which it does by changing `State`.
    internal int State;
    internal short[] Samples = [];
    internal int Count;
    internal bool IsStereo;
    internal double At;

    /// <summary>Another sound that this one stays in time with, as the layers of a piece of music do.</summary>
    internal Channel? Leader;

    // Used by the mixer only.
    internal float NowLeft,
        NowRight,
        NowEcho,
        NowOpenness;
    internal float DullLeft,
        DullRight,
        DullerLeft,
        DullerRight;

    public void Release(Playback owner)
    {
        if (Owner != owner)
            return;
        Owner = null;
        Interlocked.CompareExchange(ref State, Leaving, Playing);
    }
}

/// <summary>Mixes all sounds, on the sound device's own thread.</summary>
sealed class Mixer
{
    const int Channels = 40,
        Heard = 28,
        Chunk = 256;

    readonly Channel[] channels = new Channel[Channels];
    readonly float[] left = new float[Chunk],
        right = new float[Chunk],
        musicLeft = new float[Chunk],
        musicRight = new float[Chunk];
    readonly float[] toRoom = new float[Chunk];
    readonly Dictionary<Space, Reverb> rooms = [];
    Reverb? room,
        roomBefore;
    Space space;
    int roomBeforeLeft;
    float volume,
        duck,
        squeeze = 1;

    public Mixer()
    {
        for (var i = 0; i < Channels; i++)
            channels[i] = new();
    }

    public float Volume { get; set; } = 1;

    /// <summary>True while the game stands still. The mixer then stops too.</summary>
    public bool IsHeld { get; set; }

    /// <summary>
    /// Returns a channel for a sound. If all are taken, replaces the least important sound. Returns null if even that one matters more.
    /// </summary>
    public Channel? Play(Playback owner, short[] samples, int from, float score)
    {
        Channel? free = null,
            weakest = null;
        var heard = 0;
        foreach (var each in channels)
        {
            var state = Volatile.Read(ref each.State);
            if (state == Channel.Free)
                free ??= each;
            if (state != Channel.Playing)
                continue;
            heard++;
            if (weakest == null || each.Score < weakest.Score)
                weakest = each;
        }
        if (heard >= Heard)
        {
            if (weakest!.Score >= score)
                return null;
            if (weakest.Owner is { } loser)
                weakest.Release(loser);
        }
        if (free == null)
            return null;

        free.Owner = owner;
        free.Score = score;
        free.Samples = samples;
        free.IsStereo = owner.Clip.Channels == 2;
        free.At = from;
        free.Count = samples.Length / owner.Clip.Channels;
        free.IsMusic = owner.IsMusic;
        free.Leader = owner.Leader?.Channel;
        // A sound that starts partway through is faded in.
        free.NowLeft = free.NowRight = free.NowEcho = from == 0 ? -1 : 0;
        free.DullLeft = free.DullRight = free.DullerLeft = free.DullerRight = 0;
        Volatile.Write(ref free.State, Channel.Playing);
        return free;
    }

    /// <summary>Changes the room around the listener, and lets the echo of the old one ring out.</summary>
    public void Enter(Space next)
    {
        if (next == space)
            return;
        space = next;
        if (!rooms.TryGetValue(next, out var entered))
            rooms[next] = entered = new(next);
        var left = room;
        Volatile.Write(ref room, entered);
        Volatile.Write(ref roomBeforeLeft, 2 * AudioClip.Rate);
        Volatile.Write(ref roomBefore, left);
    }

    /// <summary>Fills the buffer for both ears, with left and right samples alternating.</summary>
    public void Fill(Span<float> stereo)
    {
        for (var from = 0; from < stereo.Length; from += 2 * Chunk)
            FillChunk(stereo[from..Math.Min(stereo.Length, from + 2 * Chunk)]);
    }

    void FillChunk(Span<float> stereo)
    {
        var count = stereo.Length / 2;
        if (IsHeld && volume <= 0)
        {
            stereo.Clear();
            return;
        }
        Span<float> l = left.AsSpan(0, count),
            r = right.AsSpan(0, count),
            echo = toRoom.AsSpan(0, count);
        Span<float> ml = musicLeft.AsSpan(0, count),
            mr = musicRight.AsSpan(0, count);
        l.Clear();
        r.Clear();
        ml.Clear();
        mr.Clear();
        echo.Clear();
        foreach (var channel in channels)
        {
            if (Volatile.Read(ref channel.State) == Channel.Free || channel.Leader is not { } leader)
                continue;
            channel.At = leader.At;
            channel.Leader = null;
        }
        foreach (var channel in channels)
        {
            if (Volatile.Read(ref channel.State) == Channel.Free)
                continue;
            if (channel.IsMusic)
                Add(channel, ml, mr, echo);
            else
                Add(channel, l, r, echo);
        }
        AddRoom(echo, l, r);
        Finish(stereo, l, r, ml, mr);
    }

    static void Add(Channel channel, Span<float> left, Span<float> right, Span<float> toRoom)
    {
        var isLeaving = Volatile.Read(ref channel.State) == Channel.Leaving;
        float goalLeft = isLeaving ? 0 : channel.Left,
            goalRight = isLeaving ? 0 : channel.Right,
            goalEcho = isLeaving ? 0 : channel.Echo;
        if (channel.NowLeft < 0)
        {
            channel.NowLeft = goalLeft;
            channel.NowRight = goalRight;
            channel.NowEcho = goalEcho;
            channel.NowOpenness = channel.Openness;
        }
        var each = 1f / left.Length;
        float stepLeft = (goalLeft - channel.NowLeft) * each,
            stepRight = (goalRight - channel.NowRight) * each,
            stepEcho = (goalEcho - channel.NowEcho) * each;
        float nowLeft = channel.NowLeft,
            nowRight = channel.NowRight,
            nowEcho = channel.NowEcho;
        var openness = channel.NowOpenness += (channel.Openness - channel.NowOpenness) * 0.2f;
        var isDull = openness < 0.98f;

        var samples = channel.Samples;
        var count = channel.Count;
        var at = channel.At;
        var pitch = (double)channel.Pitch;
        var loops = channel.Loops;
        var isStereo = channel.IsStereo;
        var isOver = false;
        for (var i = 0; i < left.Length; i++)
        {
            var place = (int)at;
            if (place >= count)
            {
                if (!loops)
                {
                    isOver = true;
                    break;
                }
                at %= count;
                place = (int)at;
            }
            var next =
                place + 1 < count ? place + 1
                : loops ? 0
                : place;
            var share = (float)(at - place);
            float a,
                b;
            if (isStereo)
            {
                a = samples[2 * place] + (samples[2 * next] - samples[2 * place]) * share;
                b = samples[2 * place + 1] + (samples[2 * next + 1] - samples[2 * place + 1]) * share;
            }
            else
                a = b = samples[place] + (samples[next] - samples[place]) * share;
            if (isDull)
            {
                channel.DullLeft += (a - channel.DullLeft) * openness;
                channel.DullerLeft += (channel.DullLeft - channel.DullerLeft) * openness;
                a = channel.DullerLeft;
                if (isStereo)
                {
                    channel.DullRight += (b - channel.DullRight) * openness;
                    channel.DullerRight += (channel.DullRight - channel.DullerRight) * openness;
                    b = channel.DullerRight;
                }
                else
                    b = a;
            }
            nowLeft += stepLeft;
            nowRight += stepRight;
            nowEcho += stepEcho;
            left[i] += a * nowLeft;
            right[i] += b * nowRight;
            toRoom[i] += (a + b) * 0.5f * nowEcho;
            at += pitch;
        }
        channel.At = at;
        channel.NowLeft = MathF.Max(0, nowLeft);
        channel.NowRight = MathF.Max(0, nowRight);
        channel.NowEcho = MathF.Max(0, nowEcho);
        if (isOver || isLeaving)
            Volatile.Write(ref channel.State, Channel.Free);
    }

    void AddRoom(Span<float> sound, Span<float> left, Span<float> right)
    {
        Volatile.Read(ref room)?.Add(sound, left, right);
        if (Volatile.Read(ref roomBefore) is not { } before)
            return;
        // The old room gets no new sound; its echo just rings out.
        sound.Clear();
        before.Add(sound, left, right);
        if ((roomBeforeLeft -= sound.Length) <= 0)
            Interlocked.CompareExchange(ref roomBefore, null, before);
    }

    /// <summary>Makes music softer while other sounds are loud, and keeps the mix from clipping.</summary>
    void Finish(Span<float> stereo, Span<float> left, Span<float> right, Span<float> musicLeft, Span<float> musicRight)
    {
        const float full = 1 / 32768f,
            top = 0.96f;
        var goal = IsHeld ? 0 : Volume;
        var stepVolume = (goal - volume) / left.Length;
        for (var i = 0; i < left.Length; i++)
        {
            volume += stepVolume;
            float l = left[i] * full,
                r = right[i] * full;
            var loud = MathF.Min(1, MathF.Max(MathF.Abs(l), MathF.Abs(r)) * 5);
            duck += (loud - duck) * (loud > duck ? 0.002f : 0.00004f);
            var music = full * (0.71f - 0.31f * duck);
            l = (l + musicLeft[i] * music) * volume;
            r = (r + musicRight[i] * music) * volume;

            var peak = MathF.Max(MathF.Abs(l), MathF.Abs(r)) * squeeze;
            if (peak > top)
                squeeze *= top / peak;
            else
                squeeze += (1 - squeeze) * 0.0002f;
            stereo[2 * i] = l * squeeze;
            stereo[2 * i + 1] = r * squeeze;
        }
        if (goal == 0)
            volume = 0;
    }
}
