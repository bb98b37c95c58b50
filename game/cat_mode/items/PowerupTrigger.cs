using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>A cake, an iron, a fiery burger or a water balloon: each sparkles until an ad unlocks it, and has its own joke.</summary>
public class PowerupTrigger : Component
{
    /// <summary>The name in the <see cref="Till"/> of the power-up that the player has paid for and not thrown yet.</summary>
    public const string Debt = "Cat's power-up";

    public AbilityType abilityType;

    [Required]
    public SceneObject ShinyVFX = null!,
        Mesh = null!;

    PickableItem Item => Get<PickableItem>()!;

    protected override void OnFrame()
    {
        if (!ShinyVFX.Active)
            return;
        Mesh.LocalPosition = new(0, 0.05f + 0.03f * MathF.Sin(Time.Now * 2.5f), 0);
        Mesh.LocalRotation = Turn.Yaw(Time.Now * 60 % 360);
    }

    public void PickUpObj()
    {
        Board.Click();
        Report($"PowerUp:{abilityType}:Tap");
        CatAds.Rewarded($"PowerUp:{abilityType}", CatAds.Short, abilityType.ToString(), RewardUser);
    }

    public void RewardUser()
    {
        Till.Keep(Debt, abilityType.ToString());
        if (Picker.m_Pick)
            return;
        ShinyVFX.Active = false;
        Mesh.LocalPosition = default;
        Mesh.LocalRotation = Quaternion.Identity;
        Picker.Take(Item);
    }

    public void Lands(bool onHer)
    {
        Till.Used(Debt);
        Item.dependencyItemToCheck = ShinyVFX;
        Object.Destroy(onHer ? 0 : 2);
        if (onHer && !Teacher.IsStriking)
        {
            AbilityActivate();
            AiLocomotion.CountHit(Item.itemName);
        }
    }

    public void AbilityActivate() => Teacher.ActivateAbility(abilityType);
}
