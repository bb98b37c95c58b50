/// <summary>Marks the services that the splash screen starts as started, for developers who skip that screen.</summary>
public class ServicesAlreadyStarted : Component
{
    protected override void OnWake()
    {
        Constant.isAdmobInitialized = true;
        Constant.IS_FIREBASE_INITIALIZE = true;
    }
}
