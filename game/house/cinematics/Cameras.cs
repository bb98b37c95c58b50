// Cameras that take the picture for a moment, and what belongs to short films.

/// <summary>Takes the player's place for a while.</summary>
public class TransitionCamera : Component
{
    public float transition = 2;

    protected override void OnEnabled()
    {
        Show(false);
        // Switching the object off leads to OnDisabled, and that gives the view back. So the
        // player's camera and the HUD also return if something else disables this before the time
        // is up.
        Later(nameof(DisableCamera), transition);
    }

    protected override void OnDisabled() => Show(true);
    public void DisableCamera() => Object.Active = false;

    static void Show(bool on)
    {
        if (GameManager.Instance?.playerCam is { } eye && eye.Exists()) eye.Active = on;
        GameManager.Instance?.mhud?.ToggleHudItems(on);
    }
}

/// <summary>Hides the small picture of the teacher while this is on.</summary>
public class SecondaryCameraToggler : Component
{
    public SceneObject? secondaryCamera;
    /// <summary>
    /// The last two flags work separately: togglerPlayerCamera hides the player's camera when this
    /// is enabled, and only enablePlayerCamera shows it again when this is disabled.
    /// </summary>
    public bool enableTeacherCamera = true, togglerPlayerCamera, enablePlayerCamera;

    protected override void OnEnabled()
    {
        // The search runs only while the field is null, so an object set beforehand is kept. What
        // gets switched is the parent of the camera's object, along with everything under it.
        secondaryCamera ??= GameManager.Instance?.secondaryCamera?.Object.Parent;
        Show(secondaryCamera, false);
        GameManager.Instance?.mhud?.ToggleSecondaryCameraExplicit(false);
        if (togglerPlayerCamera) Show(GameManager.Instance?.playerCam, false);
    }

    protected override void OnDisabled()
    {
        if (enableTeacherCamera)
        {
            Show(secondaryCamera, true);
            GameManager.Instance?.mhud?.ToggleSecondaryCameraExplicit(true);
        }
        if (enablePlayerCamera) Show(GameManager.Instance?.playerCam, true);
    }

    static void Show(SceneObject? what, bool on)
    {
        if (what.Exists()) what.Active = on;
    }
}

/// <summary>
/// Sets the far distance of the camera found by name each time this is enabled. Disabling doesn't
/// restore the old distance, and nothing happens if the name or its Camera isn't found.
/// </summary>
public class ChangeCameraFar : Component
{
    public string cameraNameForChangeFar = "";
    public int newFar;

    protected override void OnEnabled()
    {
        if (World.WithName(cameraNameForChangeFar)?.Get<Camera>() is { } camera) camera.Far = newFar;
    }
}

/// <summary>A film that is only heard.</summary>
public class ArmyCinematic : Component
{
    /// <summary>
    /// The waits add up: the laugh comes wait1 + wait2 seconds after the start, and the footsteps
    /// wait3_ seconds after the laugh.
    /// </summary>
    public float wait1, wait2, wait3_, wait4_;
    public AudioSource? Laugh, reload, footsteps;

    protected override void OnStart() => Run(cinematic());

    public IEnumerator<Wait> cinematic()
    {
        yield return Wait.Seconds(wait1);
        reload?.Play();
        yield return Wait.Seconds(wait2);
        Laugh?.Play();
        yield return Wait.Seconds(wait3_);
        if (footsteps.Exists()) footsteps.Object.Active = true;
        yield return Wait.Seconds(wait4_);
        // If the sounds belong to this object, they end with it, so wait4_ must be long enough for
        // the footsteps to be heard.
        Object.Destroy();
    }
}

/// <summary>The same film with the boy or with the girl.</summary>
public class CinematicCharecterBased : Component
{
    public SceneObject? boycinematic, Girlcinematic;
    public int index_;

    protected override void OnStart() => Select(index_ = PreferenceManager.CurrentCharacterIndex);

    public void Select(int index)
    {
        // Index 0 picks the boy and any other number the girl. The chosen film is switched on, but
        // the other isn't switched off, so both should start out inactive.
        if ((index == 0 ? boycinematic : Girlcinematic) is { } film) film.Active = true;
    }
}

/// <summary>Goes when the player skips the film.</summary>
public class DisableMeOnSkipCinematic : Component
{
    public Assistant? assistant;

    /// <summary>
    /// Looked up anew at each use. If the assistant is gone by the time this is disabled, the
    /// result is null and there is no listener to remove.
    /// </summary>
    Button? Skip => assistant.Exists() ? assistant.skipBtn?.Get<Button>() : null;

    protected override void OnEnabled()
    {
        // Must come before Skip is used, because Skip reads this field.
        assistant = World.Find<Assistant>();
        Skip?.OnClick.AddListener(Disable);
    }

    protected override void OnDisabled() => Skip?.OnClick.RemoveListener(Disable);
    public void Disable() => Object.Active = false;
}
