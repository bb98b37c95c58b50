namespace Content;

/// <summary>The word with which all content hangs objects on each other.</summary>
static class Assembling
{
    /// <summary>A new, empty child at a place of its parent.</summary>
    public static SceneObject Part(this SceneObject parent, string name, Vector3 at = default, float yaw = 0)
    {
        var part = new SceneObject(name) { LocalPosition = at, LocalRotation = Turn.Yaw(yaw) };
        part.SetParent(parent, keepWorldPose: false);
        return part;
    }
}
