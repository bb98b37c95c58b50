using static badStundent.InSchool;

namespace badStundent;

/// <summary>The film of a prank. Doubles act it out on the spot, while the real crowd is thrown about unseen.</summary>
/// <remarks>A crowd of ragdolls lands anywhere, and on top of each other. A joke has to land in view.</remarks>
public class SchoolFilm : Punchline
{
    public static SchoolFilm? Current
    {
        get => field.IfExists();
        private set;
    }

    readonly Unseen unseen = new();

    /// <summary>The audio sources of the person whose double is acting, with their usual volumes. The film silences them.</summary>
    readonly Dictionary<AudioSource, float> silenced = [];

    /// <summary>People who must stand still while the film of a hit is playing,
    /// so that afterwards they are where they were before.</summary>
    readonly List<Agent> held = [];

    /// <summary>Plays a copy of the film, unless the teacher has caught the player or a power-up is being offered to him.</summary>
    /// <param name="at">Where to stage the film, if not at the template's own place.</param>
    /// <param name="doubled">An object to hide, because the film brings its own.</param>
    public static void Play(SceneObject template, SceneObject? at = null, SceneObject? doubled = null)
    {
        if (!Hub.isPlayerCaught && !Ui.offers.vgpPanelEnabled)
            Begin(template, at, doubled);
    }

    /// <summary>
    /// Shows what a throw does to somebody, acted by his double on the nearest stage. Returns false if there is no film for it.
    /// </summary>
    public static bool Stars(SceneObject victim)
    {
        var what = victim.InChildren<Animator>()!.Acting();
        if (Resources.Get<SceneObject>($"School/Films/{(victim == Hub.teacher ? "Teacher" : "Classmate")}/{what}") is not { } template)
            return false;
        Begin(template, Hub.stages.MinBy(stage => WayFrom(victim, stage)), doubled: null, victim);
        return true;
    }

    /// <summary>Returns the distance to a stage, which counts as far away if it is in another room.
    /// The ray that checks this runs above all furniture and doorways, so only walls stop it.</summary>
    static float WayFrom(SceneObject victim, SceneObject stage)
    {
        const float OverDoors = 2.4f,
            OtherRoom = 100;
        var way = stage.Position - victim.Position;
        var isWalledOff = Physics.Ray(victim.Position + Vector3.UnitY * OverDoors, way, way.Length(), Layers.Mask("Default")) != null;
        return way.Length() + (isWalledOff ? OtherRoom : 0);
    }

    /// <summary>Shows what the teacher does with the player after catching him, until he is asked what to do next.</summary>
    public static void PlayDetention() => Begin(Hub.detentionFilm, at: null, doubled: null);

    static void Begin(SceneObject template, SceneObject? at, SceneObject? doubled, SceneObject? star = null)
    {
        Current?.End();
        Hub.closeUp.End();
        Ui.controls.HideToast();
        Ui.controls.hurtOverlay.Switch(false);
        var film = Current = template.Clone(Hub.Object).Get<SchoolFilm>()!;
        if (at != null)
            film.Object.MoveTo(at.Position, at.Rotation);
        if (star != null)
        {
            film.actor = Understudy.Of(star, film.Object);
            foreach (var voice in star.AllInChildren<AudioSource>())
                (film.silenced[voice], voice.Volume) = (voice.Volume, 0);
            film.Hold([Hub.teacher, .. Hub.AIKids]);
            // If the teacher is showing her skeleton because of an electric shock, hides the skeleton now.
            // Otherwise her body would come back at the end of the shock, in the middle of the film.
            Teacher.teacherAnimHandler.CurrentSelectonDeactive();
        }
        film.unseen.Add(Hub.kidsSpawnParent);
        film.unseen.Add(ThisLevel.bully?.Court);
        film.unseen.Add(doubled);
        film.unseen.Add(Hub.discoFloor);
        // Hides the class rules too, because there must be nothing to read behind the faces.
        film.unseen.Add(Hub.classRules);
        film.unseen.Add(Hub.puddle);
        film.onEnd.Add(Call.To(film, f => f.End()));
        film.Object.Active = true;
    }

    public void LeavesOut(params ReadOnlySpan<SceneObject?> things)
    {
        foreach (var thing in things)
            unseen.Add(thing);
    }

    void Hold(List<SceneObject> people)
    {
        held.AddRange(people.Select(somebody => somebody.Get<Agent>()!));
        held.ForEach(walker => walker.IsHeld = true);
    }

    protected override void SetStage()
    {
        camera!.Get<Camera>()!.LayerMask = ~(1 << Unseen.Layer);
        camera.Object.MoveTo(Thrower.eye.Position, Thrower.eye.Rotation);
    }

    public void End()
    {
        unseen.Reveal();
        foreach (var (voice, loudness) in silenced)
            voice.Volume = loudness;
        silenced.Clear();
        held.ForEach(walker => walker.IsHeld = false);
        held.Clear();
        Current = null;
        Object.Active = false;
        Object.Destroy();
    }
}
