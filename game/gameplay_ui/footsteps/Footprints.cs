// Footprints on the floor: how they blink, and when they go.

/// <summary>Makes the two prints of a step blink.</summary>
public class footstepsMaterialChanger : Component
{
    /// <summary>Seconds that they glow; they rest for half a second.</summary>
    public float timebeforeBlink = 0.5f;

    public Material? simpleColor, glowColor;

    protected override void OnEnabled() => Run(nameof(blink));

    protected override void OnDisabled()
    {
        Stop(nameof(blink));
        Paint(simpleColor);
    }

    IEnumerator<Wait> blink()
    {
        while (true)
        {
            Paint(glowColor);
            yield return Wait.Seconds(timebeforeBlink);
            Paint(simpleColor);
            yield return Wait.Seconds(0.5f);
        }
    }

    void Paint(Material? color)
    {
        for (var i = 0; i < Math.Min(2, Object.ChildCount); i++)
            if (Object.Child(i).Get<Model>() is { } print) print.Material = color;
    }
}

/// <summary>A trail laid by hand: a glowing step runs along it, again and again.</summary>
public class FootprintsBlinking : Component
{
    /// <summary>Each has two prints as its children, and so has the glowing one.</summary>
    public SceneObject?[] footprints = [];

    public SceneObject? highlightedFootstep;

    protected override void OnEnabled() => Run(Walk());

    IEnumerator<Wait> Walk()
    {
        for (var i = 0; footprints.Length > 0; i++)
        {
            yield return Wait.Seconds(0.2f);
            if (i > 0) Show(footprints[i - 1], true);
            i %= footprints.Length;
            Show(footprints[i], false);
            StandOn(footprints[i]);
        }
    }

    static void Show(SceneObject? step, bool on)
    {
        if (!step.Exists()) return;
        (step.Child(0).Active, step.Child(1).Active) = (on, on);
    }

    void StandOn(SceneObject? step)
    {
        if (!step.Exists() || !highlightedFootstep.Exists()) return;
        highlightedFootstep.Active = true;
        for (var i = 0; i < 2; i++) highlightedFootstep.Child(i).MoveTo(step.Child(i).Position + new Vector3(0, 0.01f, 0), step.Child(i).Rotation);
    }
}

/// <summary>Makes way for the next trail once what it led to is gone.</summary>
public class FootprintsDisable : Component
{
    public SceneObject? relatedObject, nextFootprints;

    protected override void OnFrame()
    {
        if (relatedObject is null or { Active: true, IsDestroyed: false }) return;
        nextFootprints.Switch(true);
        Object.Active = false;
    }
}

/// <summary>Goes as soon as the player steps on it.</summary>
public class disableFootSteps : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER) Object.Active = false;
    }
}
