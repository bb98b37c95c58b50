namespace badStundent;

// csharpier-ignore
public enum TeacherState
{
    Idle,
    Walk,
    ChasePlayer,
    ChasePropSound,
    CaughtPlayer,
    performTask,
    GetHit,
    BurgerRun,
    CatPawHit,
    PerformReaction,
}

/// <summary>The names of these members are also the names of states in the animators of the teacher and the classmates.</summary>
// csharpier-ignore
public enum Enemy_States
{
    Movement,
    Task1,
    Task2,
    Task3,
    Task4,
    Task5,
    Task6,
    Task7,
    Task8,
    Task9,
    Task10,
    Task11,
    Task12,
    Task13,
    Task14,
    Task15,
    Task16,
    Task17,
    Task18,
    Task19,
    Task20,
}

// csharpier-ignore
public enum Enemy_States_Detection
{
    detect,
    notDetect,
}

// csharpier-ignore
public enum WayPointRoom
{
    Cafe,
    Classroom1,
    Classroom2,
    ScienceLab,
    Washroom,
    Hallway,
}
