/// <summary>Marks the game's services as running. This is for developers who skip the splash screen, which would start them.</summary>
public class ServicesAlreadyStarted : Component
{
    protected override void OnWake()
    {
        Constant.isAdmobInitialized = true;
        Constant.IS_FIREBASE_INITIALIZE = true;
    }
}
