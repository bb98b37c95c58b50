using static badStundent.InSchool;

namespace badStundent;

/// <summary>A prank as it is shown: doubles play it on the spot, while the real crowd is thrown about unseen.</summary>
/// <remarks>A crowd of ragdolls lands anywhere and on top of each other; a joke has to land in the picture.</remarks>
public class SchoolFilm : Punchline
{
    public static SchoolFilm? Current
    {
        get => field.IfExists();
        private set;
    }

    readonly Unseen unseen = new();

    /// <summary>Plays a copy, unless the screen is taken by her grip or by an offer.</summary>
    /// <param name="at">Where it is staged, if not where it was written.</param>
    /// <param name="doubled">A thing of which the film brings its own.</param>
    public static void Play(SceneObject template, SceneObject? at = null, SceneObject? doubled = null)
    {
        if (!Hub.isPlayerCaught && !Ui.offers.vgpPanelEnabled)
            Begin(template, at, doubled);
    }

    /// <summary>What becomes of the player once she has him, until his fate is asked for.</summary>
    public static void PlayDetention() => Begin(Hub.detentionFilm!, at: null, doubled: null);

    static void Begin(SceneObject template, SceneObject? at, SceneObject? doubled)
    {
        Current?.End();
        Hub.closeUp.End();
        Ui.controls.HideToast();
        Ui.controls.hurtOverlay.Switch(false);
        var film = Current = template.Clone(Hub.Object).Get<SchoolFilm>()!;
        if (at != null)
            film.Object.MoveTo(at.Position, at.Rotation);
        film.unseen.Add(Hub.kidsSpawnParent);
        film.unseen.Add(ThisLevel.bully?.Court);
        film.unseen.Add(doubled);
        film.onEnd.Add(Call.To(film, f => f.End()));
        film.Object.Active = true;
    }

    protected override void SetStage()
    {
        camera!.Get<Camera>()!.LayerMask = ~(1 << Unseen.Layer);
        camera.Object.MoveTo(Thrower.eye.Position, Thrower.eye.Rotation);
    }

    public void End()
    {
        unseen.Reveal();
        Current = null;
        Object.Active = false;
        Object.Destroy();
    }
}
