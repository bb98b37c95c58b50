using static badStundent.InSchool;

namespace badStundent;

/// <summary>Cuts to whoever has something special coming, and stays for what it does to him: from across the room nobody sees the joke.</summary>
public class CloseUp : Component
{
    /// <summary>Seconds that the first view stays after the hit, and that each later one lasts.</summary>
    const float Impact = 0.35f,
        Hold = 1.5f;

    const float SlowMotion = 0.4f;

    /// <summary>How a reaction is shown: one view after the other, from so many degrees beside his face.</summary>
    sealed record Take(Framing[] Views, float From = 22, float Room = 1.3f);

    static readonly Take usual = new([Framing.Close, Framing.Wide]),
        fall = new([Framing.Wide, Framing.Wide], From: 48),
        inProfile = new([Framing.Close, Framing.Wide], From: 58),
        underABall = new([Framing.Wide, Framing.Wide], Room: 1.6f);

    /// <summary>By the reaction's state.</summary>
    // csharpier-ignore
    static readonly Dictionary<string, Take> takes = new()
    {
        ["BananaSlip"] = fall, ["WaterSlip"] = fall, ["FartBomb"] = fall,
        ["PlungerHit"] = inProfile, ["IronHit"] = inProfile, ["IronAbility"] = inProfile,
        ["Dance"] = underABall, ["KidDance0"] = underABall,
        ["BalloonAbility"] = new([Framing.Wide, Framing.Close], Room: 1.55f),
        ["Electrocute"]    = new([Framing.Wide, Framing.Close]),
        ["CakeHit"]        = new([Framing.Close, Framing.Close]),
        ["CakeAbility"]    = new([Framing.Close, Framing.Close, Framing.Close]),
        ["BurgerAbility"]  = new([Framing.Close, Framing.Close, Framing.Wide, Framing.Close, Framing.Close], From: 40),
    };

    [Required]
    public Viewfinder lens = null!;

    readonly Unseen inTheWay = new();
    SceneObject? subject;
    bool isHit;

    public bool IsOn => lens.Object.Active;

    /// <summary>Something was thrown at him: it flies through the picture slowly, until it hits or its seconds have passed.</summary>
    public void OfThrow(SceneObject victim, SceneObject missile, float seconds)
    {
        var onItsWay = Vector3.Lerp(missile.Position, victim.Position with { Y = missile.Position.Y }, 0.3f);
        if (Before(victim, missile, new() { at = victim.ToLocalPoint(onItsWay), radius = 0.2f }, above: 8, seconds))
            Time.Scale = SlowMotion;
    }

    /// <summary>He walks up to a trap.</summary>
    public void OfApproach(SceneObject victim, SceneObject trap) => Before(victim, trap, trap, above: 12, seconds: 2.5f);

    bool Before(SceneObject victim, SceneObject thing, Role seen, float above, float seconds)
    {
        if (IsOn || !Begin(victim))
            return false;
        lens.Show(
            new()
            {
                framing = Framing.Wide,
                things = [seen],
                from = Beside(thing, 55),
                above = above,
                room = 1.15f,
            },
            victim
        );
        this.After(seconds, End);
        return true;
    }

    /// <summary>Degrees round him to where he will look when he has turned to a thing; a whole turn more, as his face may be away till then.</summary>
    float Beside(SceneObject thing, float degrees) =>
        Turn.Positive(Turn.PitchYaw(thing.Position - subject!.Position).Yaw - subject.Angles.Y + degrees) + 360;

    /// <summary>It has got him.</summary>
    public void Of(SceneObject victim)
    {
        var wasExpected = IsOn && subject == victim;
        if (IsOn && isHit || !Begin(victim))
            return;
        isHit = true;
        if (!wasExpected)
            Cut(Framing.Wide, from: Beside(Hub.player, 25), usual.Room);
        lens.Shake(2);
        Run(Follow());
    }

    bool Begin(SceneObject victim)
    {
        if (SchoolFilm.Current != null || Hub.isPlayerCaught || Hub.isFoodFight || !Hub.playerCam.Active)
            return false;
        StopAll();
        inTheWay.Reveal();
        subject = victim;
        if (!IsOn)
            lens.Object.MoveTo(Thrower.eye.Position, Thrower.eye.Rotation);
        return lens.Object.Active = true;
    }

    IEnumerator<Wait> Follow()
    {
        yield return Wait.Seconds(0.1f);
        SpeedUp();
        yield return Wait.Seconds(Impact);
        var take = takes.GetValueOrDefault(subject!.InChildren<Animator>()!.Acting(), usual);
        foreach (var framing in take.Views)
        {
            Cut(framing, take.From, take.Room);
            yield return Wait.Seconds(Hold);
        }
        End();
    }

    void Cut(Framing framing, float from, float room) =>
        lens.Show(
            new()
            {
                framing = framing,
                from = from,
                room = room,
                travels = true,
            },
            subject!
        );

    protected override void OnFrame()
    {
        if (IsOn && (!subject!.ActiveInScene || Hub.isPlayerCaught || Ui.vgpPanelEnabled))
            End();
    }

    /// <summary>Classmates in the foreground would fill the picture.</summary>
    protected override void OnLateFrame()
    {
        if (!IsOn)
            return;
        foreach (var kid in Hub.AIKids)
            if (Vector3.Dot(subject!.Position - kid.Position, lens.Object.Forward) > 0.35f)
                inTheWay.Add(kid);
    }

    public void End()
    {
        StopAll();
        SpeedUp();
        inTheWay.Reveal();
        isHit = lens.Object.Active = false;
    }

    protected override void OnDisabled() => SpeedUp();

    /// <summary>A page that has stopped the game meanwhile keeps it stopped.</summary>
    static void SpeedUp()
    {
        if (Time.Scale == SlowMotion)
            Time.Scale = 1;
    }
}
