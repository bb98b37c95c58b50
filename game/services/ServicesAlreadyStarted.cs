/// <summary>For a run that begins behind the splash, as a developer's does: the services that the splash starts count as started.</summary>
public class ServicesAlreadyStarted : Component
{
    protected override void OnWake()
    {
        Constant.isAdmobInitialized = true;
        Constant.IS_FIREBASE_INITIALIZE = true;
    }
}
