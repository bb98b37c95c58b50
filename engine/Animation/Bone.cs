namespace Engine;

/// <summary>The bones of people and animals. Those of the left side are followed by those of the right, so that "+ side" finds the twin.</summary>
public enum Bone
{
    Hips, Spine, Chest, Neck, Head, Jaw, Hair, Hat, Glasses,
    LeftShoulder, RightShoulder, LeftArm, RightArm, LeftForearm, RightForearm, LeftHand, RightHand,
    LeftThumb, RightThumb, LeftThumbTip, RightThumbTip,
    LeftFinger1, RightFinger1, LeftFinger1Tip, RightFinger1Tip,
    LeftFinger2, RightFinger2, LeftFinger2Tip, RightFinger2Tip,
    LeftFinger3, RightFinger3, LeftFinger3Tip, RightFinger3Tip,
    LeftThigh, RightThigh, LeftShin, RightShin, LeftFoot, RightFoot, LeftToes, RightToes,
    LeftEar, RightEar,

    // Helpers that turn half as far as a joint, so that it keeps its volume.
    NeckBend, LeftShoulderBend, RightShoulderBend, LeftElbowBend, RightElbowBend, LeftHipBend, RightHipBend, LeftKneeBend, RightKneeBend,

    Tail1, Tail2, Tail3, Tail4,

    // Two rings of points that carry a skirt, at the knees and at the hem; see SkirtCage.
    SkirtKnee, SkirtHem = SkirtKnee + SkirtCage.Points, Count = SkirtHem + SkirtCage.Points,
}
