using System.Numerics;

namespace Engine;

/// <summary>How a tween runs its way. The numbers are stored in content.</summary>
public enum Ease
{
    InQuad, OutQuad, InOutQuad, InCubic, OutCubic, InOutCubic, InQuart, OutQuart, InOutQuart, InQuint, OutQuint, InOutQuint,
    InSine, OutSine, InOutSine, InExpo, OutExpo, InOutExpo, InCirc, OutCirc, InOutCirc, Linear, Spring,
    InBounce, OutBounce, InOutBounce, InBack, OutBack, InOutBack, InElastic, OutElastic, InOutElastic, Punch,
}

public enum LoopKind { None, Loop, PingPong }

/// <summary>What a tween can be told; all may be left out.</summary>
public sealed record TweenOptions
{
    public static readonly TweenOptions Default = new();

    public float Time { get; init; } = 1;

    /// <summary>Units a second; takes the place of <see cref="Time"/> when above 0.</summary>
    public float Speed { get; init; }

    /// <summary>Waited before the start and again before each repeat.</summary>
    public float Delay { get; init; }

    public Ease Ease { get; init; } = Ease.OutExpo;
    public LoopKind Loop { get; init; }

    /// <summary>Goes on while the game's time stands still.</summary>
    public bool RealTime { get; init; }

    /// <summary>Positions and rotations in the parent's space.</summary>
    public bool Local { get; init; }

    /// <summary>Raised at the end of every cycle.</summary>
    public Action? Then { get; init; }

    /// <summary>The same as a call by name, which content can bind.</summary>
    public (Component Target, string Method)? ThenCall { get; init; }
}

/// <summary>A tween on its way.</summary>
public sealed class RunningTween
{
    public SceneObject? Target { get; internal set; }
    public bool IsRunning { get; internal set; }
    public bool Paused { get; set; }
    public void Stop() => IsRunning = false;
}

/// <summary>Moves, turns and scales objects over time. A new tween of the same kind on an object takes the place of the old one.</summary>
public static class Tween
{
    public static RunningTween Move(SceneObject target, Vector3 to, TweenOptions? options = null) => throw new NotImplementedException();

    /// <summary>Turns to these angles in degrees, each axis the shorter way unless it is given beyond 360.</summary>
    public static RunningTween Rotate(SceneObject target, Vector3 angles, TweenOptions? options = null) => throw new NotImplementedException();

    public static RunningTween Scale(SceneObject target, Vector3 to, TweenOptions? options = null) => throw new NotImplementedException();

    /// <summary>Gives each value on the way to <paramref name="set"/>; the owner's end ends it.</summary>
    public static RunningTween Value(SceneObject owner, float from, float to, Action<float> set, TweenOptions? options = null) => throw new NotImplementedException();

    public static RunningTween Value(SceneObject owner, Vector2 from, Vector2 to, Action<Vector2> set, TweenOptions? options = null) => throw new NotImplementedException();
    public static RunningTween ShakePosition(SceneObject target, Vector3 amount, TweenOptions? options = null) => throw new NotImplementedException();
    public static RunningTween ShakeRotation(SceneObject target, Vector3 degrees, TweenOptions? options = null) => throw new NotImplementedException();
    public static RunningTween ShakeScale(SceneObject target, Vector3 amount, TweenOptions? options = null) => throw new NotImplementedException();

    /// <summary>Ends all tweens on an object where they are.</summary>
    public static void Stop(SceneObject target) => throw new NotImplementedException();

    public static bool IsRunningOn(SceneObject target) => throw new NotImplementedException();
}

static class Tweens
{
    public static void Frame() { }
    public static void Clear() { }
}
