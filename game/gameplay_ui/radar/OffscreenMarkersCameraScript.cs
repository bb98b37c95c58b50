/// <summary>Sits on the main camera, and says whether markers are shown over its picture.</summary>
public class OffscreenMarkersCameraScript : Component
{
    public bool IsHidden;

    /// <summary>The main camera's instance, added if the camera has none.</summary>
    public static OffscreenMarkersCameraScript? Instance
    {
        get
        {
            if (Camera.Main is { } eye)
                return eye.Get<OffscreenMarkersCameraScript>() ?? eye.Object.Add<OffscreenMarkersCameraScript>();
            Log.Warn("OffscreenMarkersCameraScript: Couldn't find main camera.");
            return null;
        }
    }
}
