namespace Gloomhall_5;

/// <summary>A prank target that moves when something is used on it.</summary>
public class AnimatedItemPlacer : ItemPlacer
{
    public bool useAnimator,
        usePostApplyAnimation;
    public Animator? _placerAnimator;

    /// <summary>The animator's triggers for the moment of use and for afterwards.</summary>
    public string animatorString = "",
        postAnimatorString = "";

    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
    {
        AnimatePlacer();
        base.ApplyItem(item, point, useOnInteraction);
    }

    public void AnimatePlacer()
    {
        if (!useAnimator || !_placerAnimator.Exists())
            return;
        _placerAnimator.Trigger(animatorString);
        if (usePostApplyAnimation)
            _placerAnimator.Trigger(postAnimatorString);
    }
}
