/// <summary>Joins the online player to the screen's controls.</summary>
public class ControlsAdapter : Component
{
    /// <summary>Where the teacher's eyes look for a thief.</summary>
    public SceneObject? intrudorPointForRaycasrFromEnemy;
}
