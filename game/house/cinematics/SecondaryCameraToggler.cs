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
        secondaryCamera.Switch(false);
        GameManager.Instance?.mhud?.ToggleSecondaryCameraExplicit(false);
        if (togglerPlayerCamera)
            GameManager.Instance?.playerCam.Switch(false);
    }

    protected override void OnDisabled()
    {
        if (enableTeacherCamera)
        {
            secondaryCamera.Switch(true);
            GameManager.Instance?.mhud?.ToggleSecondaryCameraExplicit(true);
        }
        if (enablePlayerCamera)
            GameManager.Instance?.playerCam.Switch(true);
    }
}
