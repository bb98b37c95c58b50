using static badStundent.InSchool;

namespace badStundent;

/// <summary>Methods called by the teacher's slapping and throwing clips.</summary>
public partial class AnimationHandler
{
    public List<SceneObject> inHandThrowableObjects = [];

    [Beside(nameof(inHandThrowableObjects))]
    public List<SceneObject> throwableObjects = [];
    public SceneObject? throwPoint;

    int inHand;

    public void SlapPlayer()
    {
        Ui.controls.PlayslapSound();
        if (She.fieldOfView.slapped is not { } kid)
        {
            // A film shows how the player is slapped, so he isn't knocked over as well.
            Hub.player.InChildren<Animator>()!.Trigger("Slapped");
        }
        else if (kid.KnockOver(3, awayFrom: Position))
            kid.kidLocomotion.AddForceToRagdollNewCustom(10, 8);
    }

    public void ResetAfterSlap() => She.ResetAfterSlap();

    public void ToggleInHandObject(int status)
    {
        inHandThrowableObjects.Switch(false);
        SetRedAlertIcon(status);
        if (status == 1)
            Show(inHandThrowableObjects[inHand = Chance.Between(0, inHandThrowableObjects.Count)]);
        else
            FoodThrower.Lob(throwableObjects[inHand], throwPoint!, Hub.player.Position, degrees: 20, impulse: 12, She.Object);
    }
}
