/*
 * Hides the teacher's picture and its part of the HUD when enabled, and when disabled brings back
 * only what the flags allow.
 */
using static InLevel;

/// <summary>Hides the small picture of the teacher while this is switched on.</summary>
public class SecondaryCameraToggler : Component
{
    public SceneObject? secondaryCamera;
    public bool enableTeacherCamera = true,
        togglerPlayerCamera,
        enablePlayerCamera;

    protected override void OnEnabled()
    {
        secondaryCamera ??= Hub.secondaryCamera.Object.Parent;
        secondaryCamera.Switch(false);
        Hub.mhud.ToggleSecondaryCameraExplicit(false);
        if (togglerPlayerCamera)
            Hub.playerCam.Switch(false);
    }

    protected override void OnDisabled()
    {
        if (enableTeacherCamera)
        {
            secondaryCamera.Switch(true);
            Hub.mhud.ToggleSecondaryCameraExplicit(true);
        }
        // Independent of togglerPlayerCamera: if that is true and this is false, the player's
        // camera is switched off here and not switched back on.
        if (enablePlayerCamera)
            Hub.playerCam.Switch(true);
    }
}
