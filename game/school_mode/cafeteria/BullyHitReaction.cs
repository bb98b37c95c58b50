using badStundent;
using static badStundent.InSchool;

/// <summary>The bully holds court in the cafeteria. Hit him, and the food fight begins.</summary>
public class BullyHitReaction : Component
{
    [Required]
    public Animator anim = null!;

    [Required]
    public FoodThrower food = null!;

    /// <summary>The girls who admire the bully.</summary>
    public List<SceneObject> kids = [];

    /// <summary>The object that holds the bully and the girls.</summary>
    public SceneObject Court => kids[0].Parent!;

    public void OnHitReaction()
    {
        if (Hub.isFoodFight || Hub.slapByAI || !IsRunning)
            return;
        Hub.StartAllCafeKidFoodFight();
        BullyFoodFight();
        EmojiSpawner.instance?.SpawnAngryEmoji(Object);
        foreach (var girl in kids)
            girl.Get<BullyGirlHandler>()!.MakeBullyGirlRun();
    }

    public void BullyFoodFight()
    {
        food.TakeAim(Object);
        anim.Act("FoodFight");
        Run(ThrowFoodAfterRandomTime());
    }

    public IEnumerator<Wait> ThrowFoodAfterRandomTime()
    {
        yield return Wait.Seconds(Chance.Between(0f, 6f));
        anim.Trigger("ThrowFood");
    }

    public void TurnOffRootMotion() => BullyFoodFight();

    /// <summary>Called when the teacher has let go of the bully's collar. He snivels until he remembers who is watching.</summary>
    public void IsLetGo()
    {
        anim.Act("Sulk");
        Later(nameof(Boast), 4);
    }

    void Boast()
    {
        if (!Hub.isFoodFight)
            anim.Act("Boast");
    }

    public void FoodFightTaskDelay() => ThisLevel.Count(TaskKind.FoodFight);

    public void ChangeTask() => Hub.ChangeTask();
}
