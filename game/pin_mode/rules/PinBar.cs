namespace PullTheString;

/// <summary>
/// Stands in for a pin. It holds things up as far as the pin still reaches, shows what locks the pin,
/// and removes the pin once it is out.
/// </summary>
public sealed class PinBar : Component
{
    public SceneObject Shaft = null!;
    public Vector2 Along;
    public float Length;

    /// <summary>The solid pieces of the pin, from head to tip.
    /// They don't move with the pin, so that nothing is dragged into the wall.</summary>
    public SceneObject[] Pieces = [];
    public SceneObject Tags = null!,
        Frost = null!,
        Sparkle = null!;
    public SceneObject? Padlock;

    /// <summary>True for an older pin, which makes no sound of its own.</summary>
    public bool IsSilent;

    /// <summary>Where the head is when the pin is out.</summary>
    public Vector3 OutAt => Position - new Vector3(Along * Length, 0);

    public void Tap() => Shaft.Get<IPointerTarget>()!.PointerClicked();

    protected override void OnFrame()
    {
        var (isWaiting, isFrozen) = Shaft.Get<IPointerTarget>() switch
        {
            PinHandler pin => (!pin.CanOpenPin, pin.pinState == PinState.LOCK),
            MainPlatform pin => (pin.dependentPin is { isOpen: false }, pin.isFreeze),
            var oldest => (((Platform)oldest!).dependentPin is { isOpen: false }, false),
        };
        Padlock.Switch(isWaiting);
        Frost.Active = isFrozen;

        var pulled = Vector2.Dot((Position - Shaft.Position).AsVector2(), Along) / Length;
        for (var i = 0; i < Pieces.Length; i++)
            Pieces[i].Active = 1 - pulled > (i + 0.5f) / Pieces.Length;
        // A pin that can't be pulled yet only rattles, and never moves this far.
        if (pulled * Length > 0.1f)
        {
            Tags.Active = false;
            Sparkle.Active = true;
        }
        if (IsSilent && pulled > 0)
        {
            IsSilent = false;
            SoundsManager.Instance?.PlaySound(SoundClipName.PIN_PULLED);
        }
        if (pulled < 0.99f)
            return;
        Enabled = false;
        Tween.On(Shaft).Scale(new(1, 0, 1), 0.12f).Do(() => Shaft.Active = false);
    }
}
