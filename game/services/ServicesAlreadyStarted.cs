/// <summary>For a run that skips the splash, as a developer's does: marks the services that the splash starts as started.</summary>
public class ServicesAlreadyStarted : Component
{
    protected override void OnWake()
    {
        Constant.isAdmobInitialized = true;
        Constant.IS_FIREBASE_INITIALIZE = true;
    }
}
