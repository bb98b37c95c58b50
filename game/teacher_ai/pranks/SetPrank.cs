/// <summary>The wire, trap or cake that a prank needs. The prank strikes as soon as the teacher walks into it,
/// even by chance or during a chase.</summary>
public class SetPrank : Component
{
    /// <summary>The prank that is played on her when she walks into this.</summary>
    [Required]
    public RedirectToMe answer = null!;

    protected override void ContactStays(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY && other.Get<NeighbourController>() != null && answer.Strikes())
            Object.Active = false;
    }
}
