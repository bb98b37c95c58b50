/*
 * Lends its target, offset and body part to a RotateHumanBodyToLook, which does the turning in
 * each late frame, and switches that component off again after timeForLookAtMe.
 */
using static InLevel;

/// <summary>Makes her look at something for a while.</summary>
public class MakeHumanBodyLookAtMe : Component
{
    public string bodyPartToRotate = "Chest";
    public SceneObject? target;
    public Vector3 offset;
    public float timeForLookAtMe;
    public RotateHumanBodyToLook? humanBodyToRotate;

    protected override void OnEnabled()
    {
        // A body that was already set is kept, and otherwise the teacher's is used.
        humanBodyToRotate = humanBodyToRotate.IfExists() ?? Hub.neighbourController.myBodyForRotation;
        if (humanBodyToRotate == null)
            return;
        HoldHumanBodyRotation();
        Later(nameof(ReleaseHumanBodyRotation), timeForLookAtMe);
    }

    public void HoldHumanBodyRotation()
    {
        Logger.Log("HoldHumanBodyRotation");
        if (humanBodyToRotate is not { } body)
            return;
        body.bodyPartToRotate = bodyPartToRotate;
        body.target = target;
        body.offset = offset;
        // Switching it off and on runs its OnEnabled again, which looks up the part by its new
        // name.
        body.Enabled = false;
        body.Enabled = true;
    }

    public void ReleaseHumanBodyRotation()
    {
        if (humanBodyToRotate.Exists())
            humanBodyToRotate.Enabled = false;
    }
}
