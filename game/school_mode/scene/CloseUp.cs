using static badStundent.InSchool;

namespace badStundent;

/// <summary>Cuts to somebody who is about to be hit by something special, and stays to show what it does to him.
/// From across the room, nobody would see the joke.</summary>
public class CloseUp : Component
{
    /// <summary>How long the first view stays after the hit, and how long each later view lasts, in seconds.</summary>
    const float Impact = 0.35f,
        Hold = 1.5f;

    const float SlowMotion = 0.4f,
        LooksEvery = 1 / 6f;

    /// <summary>How to show a reaction that has no film:
    /// one view after another, starting `From` degrees to the side of the victim's face.</summary>
    /// <param name="Overhead">The height in metres of something above the victim that has to be in the wide views.</param>
    sealed record Take(Framing[] Views, float From = 22, float Room = 0.95f, float Overhead = 0);

    const Framing Wide = Framing.Wide,
        Close = Framing.Close;

    static readonly Take usual = new([Close, Close]),
        fall = new([Wide, Wide], From: 48);

    /// <summary>How each reaction is filmed, by the name of its animator state.</summary>
    // csharpier-ignore
    static readonly Dictionary<string, Take> takes = new()
    {
        ["PencilSlip"] = fall,
        ["PlungerHit"]  = new([Close, Close], From: 42),
        ["Grab"]        = new([Wide, Close, Close], From: 70, Room: 1, Overhead: 2.5f),
    };

    [Required]
    public Viewfinder lens = null!;

    readonly Unseen inTheWay = new();
    SceneObject? subject;
    bool isHit;

    /// <summary>Which way the victim was facing before he was turned towards the item flying at him.</summary>
    Quaternion? unaware;

    public bool IsOn => lens.Object.Active;

    /// <summary>The reaction that is being shown, or null.</summary>
    public string? Reaction { get; private set; }

    /// <summary>Shows something flying at the victim in slow motion, until it hits him or the time is up.</summary>
    public void OfThrow(SceneObject victim, SceneObject missile, float seconds)
    {
        if (IsOn || !Begin(victim))
            return;
        unaware = victim.Rotation;
        FaceTheThrower();
        var onItsWay = Vector3.Lerp(missile.Position, victim.Position with { Y = missile.Position.Y }, 0.45f);
        Await(missile, new() { at = victim.ToLocalPoint(onItsWay), radius = 0.2f }, above: 14, seconds);
        Time.Hold(this, SlowMotion);
    }

    /// <summary>Turns the victim towards the player, because an item that will stick to his face must not come from behind.</summary>
    void FaceTheThrower() => subject!.Face(Hub.player.Position, seconds: 0);

    /// <summary>Shows the victim as he walks up to a trap.</summary>
    public void OfApproach(SceneObject victim, SceneObject trap)
    {
        if (!IsOn && Begin(victim))
            Await(trap, trap, above: 12, seconds: 2.5f);
    }

    void Await(SceneObject thing, Role seen, float above, float seconds)
    {
        Show(
            new()
            {
                framing = Wide,
                things = [seen, Worn],
                from = Beside(thing, 50),
                above = above,
                room = 1.15f,
            }
        );
        this.After(seconds, End);
    }

    /// <summary>The victim's face, together with whatever is or will be on his head.</summary>
    Role Worn => FaceOf(subject!);

    /// <summary>Returns an angle around the victim, measured from where he will face once he has turned towards a thing.
    /// The extra 360 degrees tell the camera that his face needn't be visible, because he may be facing away until then.</summary>
    float Beside(SceneObject thing, float degrees) =>
        Turn.Positive(Turn.PitchYaw(thing.Position - subject!.Position).Yaw - subject.Angles.Y + degrees) + 360;

    /// <summary>Called when something has hit the victim.</summary>
    public void Of(SceneObject victim)
    {
        var wasExpected = IsOn && subject == victim;
        if (IsOn && isHit || !Begin(victim))
            return;
        isHit = true;
        unaware = null;
        if (!wasExpected)
            Cut(Wide, usual with { From = Beside(Hub.player, 25) });
        lens.Shake(2);
        Run(Follow());
    }

    bool Begin(SceneObject victim)
    {
        if (SchoolFilm.Current != null || Hub.isPlayerCaught || Hub.isFoodFight || Hub.IsTimeSkipped || !Hub.playerCam.Active)
            return false;
        StopAll();
        Ui.controls.HideToast();
        subject = victim;
        if (!IsOn)
            lens.Object.MoveTo(Thrower.eye.Position, Thrower.eye.Rotation);
        return lens.Object.Active = true;
    }

    IEnumerator<Wait> Follow()
    {
        yield return Wait.Seconds(0.1f);
        Time.Release(this);
        Reaction = subject!.InChildren<Animator>()!.Acting();
        yield return Wait.Seconds(Impact);
        foreach (var kid in Hub.kidsToDance)
            kid.LaughAt(subject!);
        if (SchoolFilm.Stars(subject))
            yield break;
        var take = takes.GetValueOrDefault(subject.InChildren<Animator>()!.Acting(), usual);
        foreach (var framing in take.Views)
        {
            // Once the camera has come close, whatever is above the victim no longer has to be in view.
            if (framing == Close)
                take = take with { Overhead = 0 };
            Cut(framing, take);
            for (var time = 0f; time < Hold - LooksEvery / 2; time += LooksEvery)
            {
                if (time > 0 && HasLostHisFace)
                    Cut(framing, take);
                yield return Wait.Seconds(LooksEvery);
            }
        }
        End();
    }

    /// <summary>True if the victim's face can no longer be seen, because he has turned his back or run behind something.</summary>
    bool HasLostHisFace => Vector3.Dot(subject!.Forward, lens.Object.Forward) > 0.25f || lens.FaceMissing() > 0.5f;

    void Cut(Framing framing, Take take) =>
        Show(
            new()
            {
                framing = framing,
                things = [Worn, .. Besides(framing, take)],
                from = take.From,
                room = take.Room,
                travels = true,
            }
        );

    IEnumerable<Role> Besides(Framing framing, Take take)
    {
        if (framing == Wide && take.Overhead > 0)
            yield return new() { at = new(0, take.Overhead, 0), radius = 0.3f };
        if (subject == Hub.teacher && Teacher.kidInsideHand.Exists())
            yield return Teacher.kidInsideHand;
    }

    void Show(Shot shot)
    {
        inTheWay.Reveal();
        lens.Show(shot, subject!);
    }

    protected override void OnFrame()
    {
        if (IsOn && (!subject!.ActiveInScene || Hub.isPlayerCaught || Ui.offers.vgpPanelEnabled))
            End();
    }

    protected override void OnLateFrame()
    {
        if (!IsOn)
            return;
        if (unaware != null)
            FaceTheThrower();
        foreach (var kid in Hub.AIKids)
            if (kid != subject && (Covers(kid) || isHit && kid.Get<Agent>()!.Velocity != default))
                inTheWay.Add(kid);
        if (isHit && subject != Hub.teacher)
            inTheWay.Add(Hub.teacher);
        // Hides the bully's admirers, who crowd around him so closely that they would block every view.
        if (Teacher.kidInsideHand.Exists())
            ThisLevel.bully?.kids.ForEach(inTheWay.Add);
    }

    /// <summary>Returns whether a classmate is between the camera and the victim. The others stay in view and watch.</summary>
    bool Covers(SceneObject kid)
    {
        Vector3 view = (subject!.Position - lens.Position) with { Y = 0 },
            toKid = (kid.Position - lens.Position) with { Y = 0 };
        var share = Vector3.Dot(toKid, view) / view.LengthSquared();
        return share is > -0.1f and < 0.9f && Vector3.Distance(view * share, toKid) < (share < 0.7f ? 1.3f : 0.55f);
    }

    public void End()
    {
        StopAll();
        Time.Release(this);
        inTheWay.Reveal();
        if (unaware is { } before)
            subject!.Rotation = before;
        unaware = null;
        Reaction = null;
        isHit = lens.Object.Active = false;
    }
}
