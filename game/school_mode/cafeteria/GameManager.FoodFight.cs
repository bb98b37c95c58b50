using static badStundent.InSchool;

namespace badStundent;

/// <summary>The food fight: 25 seconds of flying lunch, the words "Three hundred burgers later ...", and then the wreck.</summary>
public partial class GameManager
{
    public SceneObject? foodFightAfterEffects,
        destroyedCafeteria,
        cafeteriaChairs,
        waterPuddleParent,
        pickables,
        miniGameEntranceDoor,
        foodFightOpening,
        foodFightEnding;
    public bool isFoodFight;

    const float FightLasts = 25;

    float fightEndsAt;

    /// <summary>How much of the food fight is left: 1 when it begins, 0 when it ends.</summary>
    public float FightLeft => MathF.Max(0, (fightEndsAt - Time.Now) / FightLasts);

    /// <summary>True while the card between the food fight and the wrecked cafeteria is shown.</summary>
    public bool IsTimeSkipped => Ui.controls.oneEternityLater is { Active: true };

    public void StartAllCafeKidFoodFight()
    {
        waterPuddleParent = ThisLevel.waterPuddleParent ?? waterPuddleParent;
        isFoodFight = true;
        fightEndsAt = Time.Now + FightLasts;
        ThisLevel.Await(TaskKind.FoodFight);
        teacherAiLocomotion.audioSource.Volume = 0;
        waterPuddleParent.Switch(true);
        Run(nameof(FoodFightInitiateAndEnd));
    }

    IEnumerator<Wait> FoodFightInitiateAndEnd()
    {
        miniGameEntranceDoor.Switch(false);
        SchoolFilm.Play(foodFightOpening!);
        Band.ChangeMusicOnFoodFight();
        foreach (var kid in AICafeKids.Select(ReactionOf).Where(kid => kid.isInCafe))
            kid.StartFoodFight();
        // Tells the player that the task only counts at the end of the fight. Otherwise he would think that he had missed.
        this.AfterFilm(SayWhenItCounts);
        yield return Wait.Seconds(FightLasts);
        while (IsFilming || isObjectThrownByPlayer || isPlayerCaught)
            yield return Wait.NextFrame;

        isFoodFight = false;
        playerController.LetGo();
        Ui.controls.oneEternityLater.Switch(true);
        Controls.Take(this, Control.Legs | Control.Aim);
        Ui.controls.FadeInOutOneEternityLater(1, 1);
        Band.OneEternityLater();
        // Waits until the card "Three hundred burgers later ..." fills the screen, so that the player doesn't see the room change.
        yield return Wait.Seconds(1);
        DisableObjectsAfterFoodFight();
        yield return Wait.Seconds(3);
        SchoolFilm.Play(foodFightEnding!);
        TaskDelay();
        Ui.controls.FadeInOutOneEternityLater(0, 1);
        yield return Wait.Seconds(1);

        Ui.controls.oneEternityLater.Switch(false);
        Controls.GiveBack(this);
        Band.ChangeMusicToNormal();
    }

    public void SayWhenItCounts() =>
        Toast.current?.Show("Pick up food in the canteen, and throw it!\nYour task is done when the fight is over.", 2.5f);

    public void DisableObjectsAfterFoodFight()
    {
        foreach (
            var tidy in (ReadOnlySpan<SceneObject?>)[foodFightAfterEffects, mainCafeteria, pickables, waterPuddleParent, cafeteriaChairs]
        )
            tidy.Switch(false);
        destroyedCafeteria.Switch(true);
    }

    public void TaskDelay() => ThisLevel.Count(TaskKind.FoodFight);

    /// <summary>Returns a random person in the cafeteria to throw at, or the first in the list if none is found.</summary>
    public SceneObject GetRandomCafeKid(SceneObject passedKid)
    {
        foreach (var _ in AICafeKids)
            if (Chance.Of(AICafeKids) is var drawn && drawn != passedKid && ReactionOf(drawn).isInCafe)
                return drawn;
        return AICafeKids[0];
    }

    public SceneObject GetRandomFoodFightPoint() => Chance.Of(foodFightWayPoints).Object;
}
