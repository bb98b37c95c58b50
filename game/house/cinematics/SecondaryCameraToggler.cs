/// <summary>Hides the small picture of the teacher while this is on.</summary>
public class SecondaryCameraToggler : Component
{
    public SceneObject? secondaryCamera;
    public bool enableTeacherCamera = true,
        togglerPlayerCamera,
        enablePlayerCamera;

    protected override void OnEnabled()
    {
        secondaryCamera ??= GameManager.Instance?.secondaryCamera?.Object.Parent;
        Show(secondaryCamera, false);
        GameManager.Instance?.mhud?.ToggleSecondaryCameraExplicit(false);
        if (togglerPlayerCamera)
            Show(GameManager.Instance?.playerCam, false);
    }

    protected override void OnDisabled()
    {
        if (enableTeacherCamera)
        {
            Show(secondaryCamera, true);
            GameManager.Instance?.mhud?.ToggleSecondaryCameraExplicit(true);
        }
        if (enablePlayerCamera)
            Show(GameManager.Instance?.playerCam, true);
    }

    static void Show(SceneObject? what, bool on)
    {
        if (what.Exists())
            what.Active = on;
    }
}
