/*
 * Food is thrown in three steps: TakeAim stores the thrower and his victim, TurnOnFoodItem draws a
 * dish and shows it in his hand, and PlayFoodThrowAnimation hides it and launches its counterpart.
 * TakeAim has to come first, because the throw needs both people. Lob keeps no state, so the paper
 * balls use it too.
 */
using badStundent;
using static badStundent.InSchool;

/// <summary>Takes some food and lobs it at a classmate when the throwing clip says so.
/// Every classmate has one of these, and so has the bully.</summary>
public class FoodThrower : Component
{
    public List<SceneObject> inHandFoodItems = [];

    [Beside(nameof(inHandFoodItems))]
    public List<SceneObject> throwFoodItems = [];

    [Required]
    public SceneObject throwPoint = null!;

    SceneObject? thrower,
        directionAI;
    int inHandItemIdx;

    public void TakeAim(SceneObject who)
    {
        thrower = who;
        directionAI = Hub.GetRandomCafeKid(who);
        who.Face(directionAI.Position);
    }

    public void TurnOnFoodItem()
    {
        TurnOffFoodItem();
        inHandItemIdx = Chance.Between(0, inHandFoodItems.Count);
        inHandFoodItems[inHandItemIdx].Active = true;
    }

    public void TurnOffFoodItem() => inHandFoodItems.Switch(false);

    public void PlayFoodThrowAnimation()
    {
        TurnOffFoodItem();
        // The index drawn for the hand also picks the projectile. The victim's position is read
        // only now, so the throw follows him if he has walked on since TakeAim.
        Lob(throwFoodItems[inHandItemIdx], throwPoint, directionAI!.Position + Vector3.UnitY * 0.7f, degrees: 45, impulse: 9, thrower!);
    }

    public static void Lob(SceneObject template, SceneObject from, Vector3 at, float degrees, float impulse, SceneObject thrower)
    {
        var thrown = template.Clone(position: from.Position);
        thrown.Get<FoodHItReaction>()!.Thrower = thrower;
        thrown.Get<Body>()!.Push(Lobbed(at - from.Position, degrees) * impulse, PushKind.Impulse);
        thrown.Get<Body>()!.Spin = Chance.InSphere(9);
        Board.PlayAudioClip(Board.throwSound);
    }
}
