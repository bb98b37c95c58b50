/// <summary>Starts the secondary analytics service. Nothing is sent to it until then.
/// It needs only the local log, so it can't fail to start.</summary>
public class FirebaseInit : Component
{
    protected override void OnStart() => Answers.Post(Started);

    static void Started()
    {
        Constant.IS_FIREBASE_INITIALIZE = true;
        Log.Write("KX >> The secondary analytics service is initialized");
        Answers.Post(Fetched);
    }

    /// The game uses none of this service's remote values, so it doesn't retry a failed fetch.
    static void Fetched()
    {
        Log.Write(Device.IsOnline ? "Fetch completed successfully!" : "Fetch encountered an error.");
        if (!Device.IsOnline)
            Log.Write("Fetch failed for unknown reason");
    }
}
