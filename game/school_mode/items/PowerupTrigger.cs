using static badStundent.InSchool;

namespace badStundent;

/// <summary>Makes a thrown item a power-up, which works once. If it hits the teacher, a scene of its own begins.
/// Must be added to the object before <see cref="PickableItem"/>.</summary>
public class PowerupTrigger : Component
{
    public AbilityType abilityType;

    PickableItem Item => Get<PickableItem>()!;

    protected override void OnStart() => Item.isAbility = true;

    public void PickUpObj()
    {
        Board.Click();
        Report($"GamePlay:PowerUp:{abilityType}:Tap");
    }

    public void AbilityActivate() => AbilityManager.ActivateAbility(abilityType);

    public void AddButtonListener() => Ui.controls.SetAbilityButtonListener(PickUpObj);

    public void OnAdShown() => Report($"GamePlay:PowerUp:{abilityType}:rAdDisplayed");

    protected override void Collided(Collision collision)
    {
        if (!Item.isThrownByPlayer || collision.Other.Tag == PlayerTag)
            return;
        Item.pickableItemNew.isLockedAway = true;
        // Locking the item away isn't enough: if the player opened its chest now, that would unlock it,
        // and he would be offered an item that is about to disappear.
        Item.pickableItemNew.Enabled = false;
        if (collision.Other.Tag != TeacherTag)
        {
            Object.Destroy(2);
            return;
        }
        Teacher.teacherAnimHandler.isAlreadyRunning = false;
        AbilityActivate();
        Hub.closeUp.Of(Hub.teacher);
        Teacher.hitAbility = abilityType == AbilityType.Balloon ? AbilityType.None : abilityType;
        Get<Model>()!.Enabled = false;
        Object.Destroy(1);
    }
}
