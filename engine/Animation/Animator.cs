namespace Engine;

/// <summary>Moves a person's bones or a thing's parts: states chosen by numbers and triggers, in layers with weights. Its clips' events call operations by name on all components of this object.</summary>
public sealed class Animator : Component
{
    public AnimatorRules? Rules;
    public float Speed = 1;

    public void Set(string parameter, float value) => throw new NotImplementedException();
    public void Set(string parameter, bool value) => throw new NotImplementedException();
    public float Get(string parameter) => throw new NotImplementedException();
    public void Trigger(string parameter) => throw new NotImplementedException();
    public void ResetTrigger(string parameter) => throw new NotImplementedException();

    /// <summary>Starts a state from its beginning. Unknown ones are logged once and ignored.</summary>
    public void Play(string state, int layer = 0) => throw new NotImplementedException();

    public void SetLayerWeight(int layer, float weight) => throw new NotImplementedException();
    public float LayerWeight(int layer) => throw new NotImplementedException();

    /// <summary>The state that a layer shows, and how long it has run.</summary>
    public string State(int layer = 0) => throw new NotImplementedException();

    public float StateTime(int layer = 0) => throw new NotImplementedException();

    /// <summary>An object that follows a bone, to hang things on; nothing for unknown bones.</summary>
    public SceneObject? Bone(string name) => throw new NotImplementedException();
}

/// <summary>The states, layers and parameters of an animator, and the clips they play.</summary>
public sealed class AnimatorRules : Asset;

/// <summary>Plays clips by name on the parts of a thing. Asking for the one that plays already doesn't start it anew.</summary>
public sealed class ClipPlayer : Component
{
    public string? PlayOnStart;
    public float Speed = 1;
    public bool IsPlaying => false;
    public void Play(string clip) => throw new NotImplementedException();
    public void Stop() => throw new NotImplementedException();
    public float Length(string clip) => throw new NotImplementedException();
}

static class Animators
{
    public static void Frame() { }
}
