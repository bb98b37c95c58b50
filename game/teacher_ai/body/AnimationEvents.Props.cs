/// Things in the house that her clips pick up, put back and throw.
public partial class AnimationEvents
{
    public void EnableGlass()
    {
        GlassOnTable = World.WithTag("GlassOnTable");
        // The glass on the table is hidden only if there is one for her hand, so it never
        // disappears without a replacement.
        if (!GlassInHand.Exists())
            return;
        GlassInHand.Active = true;
        GlassOnTable.Switch(false);
    }

    public void DisableGlass() => GlassInHand.Switch(false);

    public void EnableWater()
    {
        Water = World.WithTag("TapWater");
        // Child(1) is the second child, so the tap needs at least two.
        if (Water is { ChildCount: > 1 })
            Water.Child(1).Active = true;
    }

    public void EnableMouseTrap()
    {
        MouseTrap.Switch(true);
        World.WithName("Mouse_Trap_OnTable").Switch(false);
    }

    public void EnableDustingCloth() => ShowCloth(true);

    public void DisableDustingCloth() => ShowCloth(false);

    /// <summary>
    /// Outside episode 1 the cloth is left as it is, neither shown nor hidden.
    /// </summary>
    void ShowCloth(bool on)
    {
        if (Constant.currentEpisode == 1)
            DustingCloth.Switch(on);
    }

    public void AddMaskAfterHavingTea() => Get<Animator>()?.Set("CupInHand", true);

    public void ThrowCup()
    {
        if (!IsSingle || CupOfTea is not { } cup)
            return;
        // Has to leave her hand before it is pushed, or it would still be tied to her movements.
        cup.Detach();
        if (cup.Get<Body>() is { } body)
        {
            body.IsFixed = false;
            body.HasGravity = true;
            // Points from the cup to the marker. Without a marker this is zero, and the length
            // check below skips the push, because a zero vector can't be normalized. The push has
            // strength 2 however far away the marker is.
            var away = (forceOnCupDiretion?.Position ?? cup.Position) - cup.Position;
            if (away.Length() >= 0.00001f)
                body.Push(Vector3.Normalize(away) * 2, PushKind.Impulse);
        }
        Get<Animator>()?.Set("CupInHand", false);
    }

    /// <summary>Makes a random thing fly out behind her while she rummages.</summary>
    public void ThrowItemWhileSearching(int rightHand)
    {
        // An empty list is ruled out before Chance.Of draws from it. If it draws an empty slot,
        // nothing flies this time.
        if (itemsForThrowingWhileSearching.Length == 0 || Chance.Of(itemsForThrowingWhileSearching) is not { } template)
            return;
        if ((rightHand == 1 ? itemPosForRightHand : itemPosForLeftHand) is not { } hand)
            return;
        // Throws a copy, so the template can be used again. The next line gives it a body if it
        // has none, and pushes it to +3 along Z for the right hand or -3 for the left.
        var thrown = template.Clone(position: hand.Position);
        (thrown.Get<Body>() ?? thrown.Add<Body>()).Push(new(3, 3, rightHand == 1 ? 3 : -3), PushKind.Impulse);
    }

    public void AddForceToFireExtinguisher()
    {
        if (Fire_Extinguisher_Throw is not { } thrown)
            return;
        thrown.Active = true;
        thrown.SetParent(World.WithName("Ep4_FireHazard(Clone)"));
        thrown.Angles = new(-180, -90, 90);
        // The direction comes from this component's own object and not from the extinguisher,
        // whose angles were just set. The minus sign sends it opposite to Right.
        thrown.Add(new SteadyPush { Force = Object.Right * -500 });
    }

    /// <summary>Called by her clip at the moment when her hand lets go.</summary>
    public void ThrowItem() => Teacher.ThrowItemNow();

    public void ShootWithGun()
    {
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.FIRE);
        gunSimpleShoot?.Trigger("Fire");
    }
}

/// <summary>
/// Links a body part's identity to its object in the scene. GetEnemyObject uses the first match to
/// attach a held thing, and falls back on the component's own object if there is none.
/// </summary>
public class BodyPartEntity
{
    public CustomBodyParts bodyPartIdentity;
    public SceneObject? bodyPartTransform;
}
