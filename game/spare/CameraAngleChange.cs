/// <summary>A place in the house where the teacher is best seen from a different angle.</summary>
[Spare("Viewfinder finds a place from which she can be seen, even on stairs and at the pool")]
public class CameraAngleChange : Component
{
    /// <summary>The angle of the camera around her, in degrees.</summary>
    public float Angle;

    public Vector3 Pos;
    public SceneObject? SecondaryCamera;

    protected override void ContactBegan(Collider other)
    {
        if (!IsTeacher(other))
            return;
        SecondaryCamera = World.WithName("2ndaryCamera (1)")?.Parent;
        if (SecondaryCamera == null || CentralVariables.GAME_TYPE != CentralVariables.gType.single || Constant.currentEpisode == 5)
            return;
        SecondaryCamera.LocalPosition = Pos;
        Tween.Rotate(SecondaryCamera, new(0, Angle, 0), new() { Time = 0.1f, Local = true });
    }

    protected override void ContactEnded(Collider other)
    {
        if (IsTeacher(other) && SecondaryCamera.Exists())
            SecondaryCamera.LocalPosition = Vector3.Zero;
    }

    static bool IsTeacher(Collider other) => other.Object == World.WithTag(Constant.TAG.ENEMY);
}
