using static badStundent.InSchool;

namespace badStundent;

/// <summary>Cuts to whoever has something special coming, and stays for what it does to him: from across the room nobody sees the joke.</summary>
public class CloseUp : Component
{
    /// <summary>Seconds that the first view stays after the hit, and that each later one lasts.</summary>
    const float Impact = 0.45f,
        Hold = 1.5f;

    /// <summary>The views of a reaction, by its state; whatever is not here is seen close and then whole.</summary>
    // csharpier-ignore
    static readonly Dictionary<string, Framing[]> views = new()
    {
        ["BananaSlip"]     = [Framing.Wide, Framing.Wide],
        ["WaterSlip"]      = [Framing.Wide, Framing.Wide],
        ["FartBomb"]       = [Framing.Wide, Framing.Wide],
        ["Dance"]          = [Framing.Wide, Framing.Wide],
        ["KidDance0"]      = [Framing.Wide, Framing.Wide],
        ["Electrocute"]    = [Framing.Wide, Framing.Close],
        ["CakeHit"]        = [Framing.Close, Framing.Close],
        ["CakeAbility"]    = [Framing.Close, Framing.Close, Framing.Close],
        ["BurgerAbility"]  = [Framing.Close, Framing.Close, Framing.Wide, Framing.Close, Framing.Close],
    };

    [Required]
    public Viewfinder lens = null!;

    SceneObject? subject;
    bool isHit;

    public bool IsOn => lens.Object.Active;

    /// <summary>Something is on its way to him, or he to it: both are in the picture, until it gets him or some seconds have passed.</summary>
    public void Before(SceneObject victim, SceneObject thing, float seconds)
    {
        if (IsOn || !Begin(victim))
            return;
        // He will turn to the thing, so the camera stands beside the way between them.
        var towards = Turn.PitchYaw(thing.Position - victim.Position).Yaw - victim.Angles.Y;
        var isThrown = thing.Position.Y > victim.Position.Y + 0.3f;
        Role seen = isThrown ? new Role { at = victim.ToLocalPoint(Vector3.Lerp(thing.Position, victim.Position with { Y = thing.Position.Y }, 0.4f)), radius = 0.2f } : thing;
        lens.Show(new() { framing = Framing.Wide, things = [seen], from = towards + 55 + 360, above = isThrown ? 8 : 20 }, victim);
        this.After(seconds, End);
    }

    /// <summary>It has got him.</summary>
    public void Of(SceneObject victim)
    {
        var wasExpected = IsOn && subject == victim;
        if (IsOn && isHit || !Begin(victim))
            return;
        isHit = true;
        if (!wasExpected)
            Cut(Framing.Wide, from: Turn.PitchYaw(Hub.player.Position - victim.Position).Yaw - victim.Angles.Y + 25);
        lens.Shake(2);
        Run(Follow());
    }

    bool Begin(SceneObject victim)
    {
        if (SchoolFilm.Current != null || Hub.isPlayerCaught || Hub.isFoodFight || !Hub.playerCam.Active)
            return false;
        StopAll();
        subject = victim;
        return lens.Object.Active = true;
    }

    IEnumerator<Wait> Follow()
    {
        yield return Wait.Seconds(Impact);
        foreach (var framing in views.GetValueOrDefault(subject!.InChildren<Animator>()!.Acting()) ?? [Framing.Close, Framing.Wide])
        {
            Cut(framing, from: 18);
            yield return Wait.Seconds(Hold);
        }
        End();
    }

    void Cut(Framing framing, float from) => lens.Show(new() { framing = framing, from = from, room = 1.3f, travels = true }, subject!);

    protected override void OnFrame()
    {
        if (IsOn && (!subject!.ActiveInScene || Hub.isPlayerCaught || Ui.vgpPanelEnabled))
            End();
    }

    public void End()
    {
        StopAll();
        isHit = lens.Object.Active = false;
    }
}
