/// <summary>What the player's body can be told to do. The members' names are the names of its animator's parameters.</summary>
public enum AnimationType
{
    SINGLE_HAND,
    DOUBLE_HAND,
    FORWARD,
    TURN,
    JUMP,
    CROUCH,
    ONGROUND,
    THROW_SH,
    THROW_DH,
    FILLENERGY,
    CLIMB,
}

public enum ParameterType
{
    INT,
    FLOAT,
    BOOL,
    TRIGGER,
}

public class AnimatorParameterType
{
    public ParameterType parameterType;
    public AnimationType animationType;
}
