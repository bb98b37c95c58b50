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

    readonly List<Component> unseenLooks = [];
    readonly Dictionary<SceneObject, int> unseenEffects = [];

    /// <summary>Plays a copy, unless the screen is taken by her grip or by an offer.</summary>
    /// <param name="at">Where it is staged, if not where it was written.</param>
    /// <param name="doubled">A thing of which the film brings its own.</param>
    public static void Play(SceneObject template, SceneObject? at = null, SceneObject? doubled = null)
    {
        if (Hub.isPlayerCaught || Ui.vgpPanelEnabled)
            return;
        Current?.End();
        Hub.closeUp.End();
        var film = Current = template.Clone(Hub.Object).Get<SchoolFilm>()!;
        if (at != null)
            film.Object.MoveTo(at.Position, at.Rotation);
        foreach (var real in (ReadOnlySpan<SceneObject?>)[Hub.kidsSpawnParent, ThisLevel.bully?.Court, doubled])
            if (real != null)
                film.Conceal(real);
        film.onEnd.Add(Call.To(film, f => f.End()));
        film.Object.Active = true;
    }

    protected override void SetStage()
    {
        camera!.Get<Camera>()!.LayerMask = ~Layers.Mask(Constant.LAYER.PLAYER);
        camera.Object.MoveTo(Thrower.eye.Position, Thrower.eye.Rotation);
    }

    void Conceal(SceneObject real)
    {
        foreach (var look in real.AllInChildren<Component>().Where(part => part is Model or Canvas && part.Enabled))
        {
            look.Enabled = false;
            unseenLooks.Add(look);
        }
        // Switched off and on, a burst would go off once more.
        foreach (var effect in real.AllInChildren<Particles>())
            if (unseenEffects.TryAdd(effect.Object, effect.Object.Layer))
                effect.Object.Layer = Layers.Number(Constant.LAYER.PLAYER);
    }

    public void End()
    {
        unseenLooks.ForEach(look => look.Enabled = true);
        foreach (var (effect, layer) in unseenEffects)
            effect.Layer = layer;
        Current = null;
        Object.Active = false;
        Object.Destroy();
    }
}
