/*
 * Tells kinds of traffic apart; an obstacle is CAR unless told otherwise.
 */
namespace Harrowmint.NPlayers.ZezidOror;

public enum ZezidOrorObstacleType { CAR, BUS }
