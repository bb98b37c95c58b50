using badStundent;
using static badStundent.InSchool;

/// <summary>What a classmate throws: food at the others during the food fight, and now and then a paper ball at the teacher.</summary>
public partial class KidHitReaction
{
    [Required]
    public FoodThrower food = null!;

    public List<SceneObject> inHandThrowableObjects = [];

    [Required]
    public SceneObject paperBall = null!,
        detected = null!;

    public void StartFoodFight()
    {
        if (kidLocomotion.IsLimp || !Object.ActiveInScene)
            return;
        if (!Hub.isFoodFight)
        {
            Recover();
            return;
        }
        DisableKidBeforeAction();
        kidLocomotion.isFoodFighting = true;
        anim.Act("FoodFight");
        food.TakeAim(Kid);
        Later(nameof(MoveBeforeRestarting), 1.5f);
    }

    public void MoveBeforeRestarting()
    {
        kidLocomotion.Walk(Hub.GetRandomFoodFightPoint().Position, 0.75f);
        Run(ThrowFoodAfterRandomTime());
    }

    public IEnumerator<Wait> ThrowFoodAfterRandomTime()
    {
        yield return Wait.Seconds(Chance.Between(0f, 6f));
        kidLocomotion.Interrupt();
        food.TakeAim(Kid);
        anim.Trigger("ThrowFood");
    }

    public void TurnOffRootMotion() => StartFoodFight();

    public void TurnOffFoodItem() => food.TurnOffFoodItem();

    public void ThrowObjectAtTeacher()
    {
        if (kidLocomotion.IsFree && React("ThrowObject"))
            Kid.Face(Teacher.Position);
    }

    public void ToggleInHandObject(int status)
    {
        inHandThrowableObjects.Switch(status == 1);
        if (status == 1)
            return;
        // The mark that shows that he has spotted her is left out while a film hides her.
        if (Hub.teacher.Active)
            detected.Flash();
        FoodThrower.Lob(paperBall, food.throwPoint, Teacher.Position + Vector3.UnitY, degrees: 30, impulse: 11, Kid);
    }
}
