using System.Numerics;

namespace Engine;

/// <summary>
/// Works out what reaches the listener: how loud, from which side, how muffled by walls and shut doors, and with how much echo.
/// </summary>
static class Hearing
{
    const float Inaudible = 0.0005f,
        Late = 0.12f;

    static Vector3 ears,
        right;
    static bool hasEars;

    public static void BeginStep()
    {
        var listener = Sound.Listener.Exists() ? Sound.Listener : Camera.Main?.Object;
        hasEars = listener.Exists();
        if (hasEars)
        {
            ears = listener!.Position;
            right = listener.Right;
        }
        Acoustics.Listen(hasEars ? ears : null);
        Speaker.Mixer.Volume = Sound.Volume;
    }

    /// <summary>Gives a running clip a channel in the mixer, or takes its channel away while the clip can't be heard.</summary>
    public static void Show(Playback playback)
    {
        var (left, right, echo, openness) = Sounds.IsWaiting(playback) || playback.IsOver ? default : Reaching(playback);
        var loudness = MathF.Max(left, right);
        // Silent layers of music keep running, so that they stay in time with the others.
        var isWanted = playback.IsMusic ? !Sounds.IsWaiting(playback) && !playback.IsOver : loudness >= Inaudible;
        if (!isWanted)
        {
            playback.Channel?.Release(playback);
            playback.Channel = null;
            return;
        }

        playback.Channel ??= Begin(playback, loudness);
        if (playback.Channel is not { } channel)
            return;
        if (channel.Owner != playback)
        {
            // A more important sound has taken this one's channel. If this
            // sound is a loop, it is heard again as soon as a channel is free.
            playback.Channel = null;
            return;
        }
        channel.Left = left;
        channel.Right = right;
        channel.Echo = echo;
        channel.Openness = openness;
        channel.Pitch = playback.Pitch;
        channel.Loops = playback.Loops;
    }

    static Channel? Begin(Playback playback, float loudness)
    {
        if (playback.Leader is { Channel: null })
            return null;
        var samples = playback.Clip.Load();
        if (!samples.IsCompletedSuccessfully)
        {
            if (samples.IsFaulted)
                Log.Once($"The sound {playback.Clip.Name} can't be made: {samples.Exception.InnerException?.Message}");
            return null;
        }
        // A clip that is only a little late, perhaps because its samples weren't ready, starts
        // from its beginning. A later one joins in where it should be by now.
        var from = playback.At < Late ? 0 : (int)(playback.At * AudioClip.Rate);
        if (from * playback.Clip.Channels >= samples.Result.Length)
            return null;
        return Speaker.Mixer.Play(playback, samples.Result, from, playback.IsMusic ? float.MaxValue : playback.Clip.Rank + loudness);
    }

    static (float Left, float Right, float Echo, float Openness) Reaching(Playback playback)
    {
        var volume = playback.Volume;
        if (playback.Source is { } source)
            volume *= source.IsMute ? 0 : source.Volume;
        var ring = playback.IsMusic ? 0 : playback.Clip.Echo;
        if (!playback.InSpace || !hasEars)
        {
            // A mono clip is played in both ears, which would make it twice as loud as intended.
            volume *= playback.Clip.Channels == 1 ? MathF.Sqrt(0.5f) : 1;
            return (volume, volume, volume * ring, 1);
        }

        var way = playback.Place - ears;
        var distance = way.Length();
        var near = MathF.Max(0.01f, playback.Near);
        if (distance >= playback.Far)
            return default;
        // The sound fades with distance much as in the open air, but is silent from the far distance on.
        var share =
            distance <= near ? 1 : MathF.Pow(near / distance, 0.8f) * MathF.Min(1, 2 * (playback.Far - distance) / (playback.Far - near));
        var barrier = Acoustics.BarrierTo(playback.Place);
        volume *= share * MathF.Pow(0.45f, barrier);

        // Both ears hear a close sound equally well. A sound from far to one side is only a third as loud in the other ear.
        var side = distance < 0.05f ? 0 : Vector3.Dot(way, right) / distance * MathF.Min(1, distance / 0.8f);
        var angle = (side * 0.8f + 1) * MathF.PI / 4;
        // With distance, the sound itself grows softer faster than its echo does.
        var echo = volume * ring * (1 + MathF.Min(1.5f, distance / 4));
        return (volume * MathF.Cos(angle) * 1.2f, volume * MathF.Sin(angle) * 1.2f, echo, MathF.Pow(0.08f, MathF.Min(1.2f, barrier)));
    }
}
