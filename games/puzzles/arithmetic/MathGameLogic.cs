using Doravix.Engine;

namespace Harrowmint.Doravix.MathGame;

/// <summary>Thinks up sums, and the answers to choose from.</summary>
/// <param name="divisionChance">The share of divisions among these and products.</param>
/// <param name="answerRange">How far off the false answers may be, as a part of the right one.</param>
public sealed class MathGameLogic(MathRanges ranges, float divisionChance, float answerRange, Random random)
{
    private const int Choices = 3, LargestSmall = 10;

    public string mathQuestion { get; private set; } = "";
    public int correctAnswer { get; private set; }

    /// <summary>As blue sees them, from the left.</summary>
    public IReadOnlyList<int> answersList { get; private set; } = [];

    /// <summary>Red sees those of large sums the other way round, so that neither can copy.</summary>
    public IReadOnlyList<int> AnswersFor(Giocatore side) => side == Giocatore.BLU || correctAnswer <= LargestSmall ? answersList : [.. answersList.Reverse()];

    public void DefineNextOperation()
    {
        bool isSum = random.NextSingle() <= .5f;
        do
        {
            if (isSum) SubtractionOrAdditionQuestion();
            else MultiplicationOrDivisionQuestion();
        }
        while (correctAnswer <= 0);
        DefineAndShuffleAnswer();
    }

    private void SubtractionOrAdditionQuestion() =>
        Ask(random.NextSingle() <= .5f ? MathOperators.addition : MathOperators.subtraction, ranges.Draw(random, divides: false), ranges.Draw(random, divides: false));

    /// <summary>The first number is a multiple of the second one, in products too.</summary>
    private void MultiplicationOrDivisionQuestion()
    {
        bool divides = random.NextSingle() <= divisionChance;
        int first, second;
        do (first, second) = (ranges.Draw(random, divides), ranges.Draw(random, divides));
        while (first % second != 0);
        Ask(divides ? MathOperators.division : MathOperators.multiplication, first, second);
    }

    private void Ask(MathOperators operation, int first, int second) => (mathQuestion, correctAnswer) = operation switch
    {
        MathOperators.addition => ($"{first} + {second}", first + second),
        MathOperators.subtraction => ($"{first} - {second}", first - second),
        MathOperators.multiplication => ($"{first} * {second}", first * second),
        _ => ($"{first} / {second}", first / second),
    };

    private void DefineAndShuffleAnswer()
    {
        float off = answerRange * correctAnswer;
        (float low, float high) = correctAnswer <= LargestSmall ? (correctAnswer - 1, correctAnswer + 2) : (MathF.Ceiling(correctAnswer - off), MathF.Ceiling(correctAnswer + off));
        HashSet<int> answers = [correctAnswer];
        while (answers.Count < Choices) answers.Add((int)random.Between(low, high));
        int[] mixed = [.. answers];
        random.Shuffle(mixed);
        answersList = mixed;
    }
}
