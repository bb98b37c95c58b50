/// <summary>For a run that begins behind the splash, as a developer's does: the services that the splash starts count as started.</summary>
public class AdsAlreadyStarted : Component
{
    protected override void OnWake() => Constant.isAdmobInitialized = true;
}
