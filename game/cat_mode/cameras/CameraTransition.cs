namespace Whiskrun;

/// <summary>Flies the camera from the cat's box to where the dog is told off, and back.</summary>
public class CameraTransition : Component
{
    const float Distance = 3,
        Height = 1.05f;

    public float transitionTime = 1,
        stayDuration = 5.6f;

    [Required]
    public SceneObject eventCamera = null!;

    public bool isTransitioning => eventCamera.Active;

    public void TriggerEventView(Vector3 she, Vector3 dog)
    {
        var middle = (she + dog) / 2 + Vector3.UnitY * Height;
        var place = Viewpoint(middle, Turn.PitchYaw(dog - she).Yaw);
        var eye = Camera.Main!.Object;
        // The camera must not fly through a wall. If it would start in another room, it just backs away from her and the dog instead.
        var isInSight =
            FreeWay(eye.Position, place - eye.Position) >= Vector3.Distance(eye.Position, place)
            && Vector3.Distance(eye.Position, place) < Distance;
        Run(Flight(isInSight ? eye.Position : Vector3.Lerp(middle, place, 0.75f), place, middle));
    }

    /// <summary>
    /// Returns a camera position in whichever direction there is most room. If several are equally good, it is
    /// beside the teacher and the dog that she is telling off, and shows a little more of her face than of her back.
    /// </summary>
    static Vector3 Viewpoint(Vector3 middle, float yaw)
    {
        var way = new[] { 70, -70, 90, -90, 50, -50, 115, -115 }
            .Select(aside => Vector3.Transform(Vector3.UnitZ, Turn.Yaw(yaw + aside)))
            .MaxBy(Room);
        return middle + way * Room(way);

        float Room(Vector3 way) =>
            MathF.Min(Distance, MathF.Min(FreeWay(middle, way), FreeWay(middle - Vector3.UnitY * 0.8f, way) + 0.5f) - 0.3f);
    }

    static float FreeWay(Vector3 from, Vector3 direction) =>
        Physics.Ray(from, direction, 30, Layers.Mask("Default"))?.Distance ?? float.MaxValue;

    IEnumerator<Wait> Flight(Vector3 from, Vector3 to, Vector3 at)
    {
        eventCamera.Active = true;
        var whole = 2 * transitionTime + stayDuration;
        for (var time = 0f; time < whole; time += Time.Delta)
        {
            var share = Eases.At(Ease.InOutSine, MathF.Min(1, MathF.Min(time, whole - time) / transitionTime));
            eventCamera.Position = Vector3.Lerp(from, to, share);
            eventCamera.LookAt(at);
            yield return Wait.NextFrame;
        }
        eventCamera.Active = false;
    }
}
