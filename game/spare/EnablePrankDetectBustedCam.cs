/// <summary>The camera for the moment when the teacher sees through a prank.</summary>
[Spare("Viewfinder finds a place from which she can be seen, even on stairs and at the pool")]
public class EnablePrankDetectBustedCam : Component
{
    public SceneObject? bustedCam;
    public Vector3 bustedCamAngle,
        bustedCamPosition;

    public void BustedCameraAngleWhileStand()
    {
        if (bustedCam.Exists())
        {
            // Both values are local, so they place the camera relative to its parent and not to
            // the house.
            bustedCam.LocalPosition = bustedCamPosition;
            bustedCam.LocalAngles = bustedCamAngle;
        }
    }

    public void CameraShake(float power)
    {
        // The same power goes to all axes, and the shake ends after one second.
        if (bustedCam.Exists())
            Tween.ShakeRotation(bustedCam, new(power), new() { Time = 1 });
    }
}
