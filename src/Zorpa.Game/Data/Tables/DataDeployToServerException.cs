/*
 * Adds no data to Exception, only a type that a catch can single out.
 */
namespace Zorpa;

public sealed class DataDeployToServerException(string message) : Exception(message);
