using System.Numerics;

namespace Engine;

/// <summary>
/// What everybody does without being posed: breathing, blinking, small looks around, and hair that swings after the head.
/// </summary>
sealed class Liveliness
{
    const float Dt = 1 / 30f;

    static int bodies;

    // Has its own random numbers, because drawing must not change those of the game.
    readonly Random random = new(++bodies);
    Vector3 lastHead,
        lastSpeed,
        swing,
        swingSpeed;
    Vector2 look;
    float now,
        blinkAt = 1,
        lookAt;
    bool moved;

    public void Add(Span<float> pose, Vector3 head, Quaternion body)
    {
        now += Dt;
        var breath = MathF.Sin(now * 1.9f);
        pose[Channels.Chest] -= breath * 1.1f;
        pose[Channels.Shoulder] += breath * 0.05f;
        pose[Channels.Shoulder + 2] += breath * 0.05f;
        Blink(pose);
        LookAround(pose);
        Swing(pose, head, body);
    }

    void Blink(Span<float> pose)
    {
        if (now > blinkAt + 0.16f)
            blinkAt = now + 1.5f + random.NextSingle() * 3.5f;
        var shut = 1 - MathF.Abs((now - blinkAt) / 0.08f - 1);
        if (shut <= 0)
            return;
        for (var lid = Channels.Lid; lid <= Channels.Lid + 3; lid += 3)
            pose[lid] = MathF.Max(pose[lid], shut);
    }

    void LookAround(Span<float> pose)
    {
        if (now > lookAt)
        {
            lookAt = now + 0.4f + random.NextSingle() * 2;
            look = random.Next(3) == 0 ? default : new(random.NextSingle() * 0.3f - 0.15f, random.NextSingle() * 0.12f - 0.06f);
        }
        pose[Channels.Gaze] += look.X;
        pose[Channels.Gaze + 1] += look.Y;
    }

    /// Lets hair and glasses swing after the head, as if on a spring.
    void Swing(Span<float> pose, Vector3 head, Quaternion body)
    {
        var speed = (head - lastHead) / Dt;
        var push = Vector3.Clamp((speed - lastSpeed) / Dt, new(-60), new(60));
        if (!moved || Vector3.DistanceSquared(head, lastHead) > 0.5f)
        {
            push = default;
            speed = default;
        }
        push = Vector3.Transform(push, Quaternion.Inverse(body));
        moved = true;
        lastHead = head;
        lastSpeed = speed;
        swingSpeed += (new Vector3(-push.Z, push.Y, push.X) * 7 - swing * 190 - swingSpeed * 11) * Dt;
        swing += swingSpeed * Dt;
        pose[Channels.Hair] += Math.Clamp(swing.X * 4, -30, 30);
        pose[Channels.Hair + 2] += Math.Clamp(swing.Z * 4, -30, 30);
        pose[Channels.Glasses + 1] += Math.Clamp(push.Y * -0.0006f, -0.03f, 0.04f);
    }
}
