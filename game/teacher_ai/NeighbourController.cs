/// <summary>The root of the teacher.</summary>
public class NeighbourController : Component
{
    public Animator? EnemyAnimator;
    public Agent? NavAgent;

    /// <summary>Hands her the level's day and sends her on her way.</summary>
    public virtual void SetEnemyTasksForLevel(List<EnemyTasksInLevel> tasks, float delay) { }
}
