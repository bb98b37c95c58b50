/// <summary>For developers who skip the splash screen: marks the services that it would have started as started.</summary>
public class ServicesAlreadyStarted : Component
{
    protected override void OnWake()
    {
        Constant.isAdmobInitialized = true;
        Constant.IS_FIREBASE_INITIALIZE = true;
    }
}
