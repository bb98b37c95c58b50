/// <summary>A bottle into which the player mixes something.</summary>
public class BottleMixing : Interactable
{
    public SceneObject? anim,
        bottle,
        leftBottle;
    public bool mixed;

    /// <summary>Where she will meet the mixture.</summary>
    public SceneObject? enemyEnabledCollider;

    public bool getMixedBool() => mixed;

    public override void OnInteraction()
    {
        if (anim?.Get<Animator>() is { } animator)
            animator.Enabled = true;
        if (bottle?.Get<DropScript>() is { } drop)
            drop.Enabled = true;
        mixed = true;
        if (enemyEnabledCollider.Exists())
            enemyEnabledCollider.Active = true;
        World.WithTag("Hint")?.Get<HintManager>()?.UpdateHint();
        Later(nameof(DisableBottle), 3);
    }

    public void DisableBottle()
    {
        if (leftBottle.Exists())
            leftBottle.Active = false;
    }
}
